import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { isCovered: boolean };

/** A part of the app that another may cover. A screen reader finds nothing in it then. */
export function Scope({ isCovered, ...view }: Props) {
  // Always a view of its own: Android would otherwise move all that is in it when this changes.
  return <View {...view} collapsable={false} aria-hidden={isCovered} />;
}
