import type { ReactNode } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';

import { Boundary } from '@/components/Empty/Boundary';

import type { TabTitle } from './useTabbedScroll';

export type DetailTab = TabTitle & { component: ReactNode };

type Props = {
  /** Stands above them, and has no tab. */
  header?: ReactNode;
  data: DetailTab[];
  onLayout: (key: string, event: LayoutChangeEvent) => void;
};

/** One below the other. One that can't be drawn leaves the others alive. */
export function Sections({ header, data, onLayout }: Props) {
  return (
    <>
      <View onLayout={(event) => onLayout('', event)}>{header}</View>
      {data.map(({ key, component }) => (
        <View key={key} onLayout={(event) => onLayout(key, event)}>
          <Boundary>{component}</Boundary>
        </View>
      ))}
    </>
  );
}
