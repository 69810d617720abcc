import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { isCovered: boolean };

/** A part of the app that another may cover. A screen reader finds nothing in it then. */
export function Scope({ isCovered, ...view }: Props) {
  return <View {...view} aria-hidden={isCovered} />;
}
