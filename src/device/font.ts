import { loadAsync, type FontSource } from 'expo-font';

/** Resolves once texts can be drawn in the font. */
export const loadFont = (name: string, file: FontSource): Promise<void> => loadAsync(name, file);
