import { useRoute } from 'expo-router';

/**
 * The parameters of the screen's route, as they were given. `useLocalSearchParams` decodes them once more
 * than they were encoded, which changes a text such as "100%25棉".
 */
export function useRouteTexts<Name extends string>(): { [name in Name]?: string } {
  return useRoute().params ?? {};
}
