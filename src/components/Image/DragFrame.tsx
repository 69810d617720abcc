import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { isDragged: boolean };

/** Around content that a finger or a mouse drags. */
export function DragFrame({ isDragged: _, ...view }: Props) {
  return <View {...view} />;
}
