import { loadAsync } from 'expo-font';

/** Resolves when text can be drawn with a font of the app. */
export const loadFont = (name: string, file: number): Promise<void> => loadAsync({ [name]: file });
