import { Text } from 'react-native';

import { Card } from '@/components/Card/Card';
import { Loaded } from '@/components/Empty/Loaded';
import { useField } from '@/components/Form/useField';
import { text } from '@/components/theme';
import type { Option } from '@/services/types';
import type { Load } from '@/utils/useLoad';

import { Tile, Tiles } from '../Tiles';

type Props<Value> = {
  title: string;
  name: 'orderRadios' | 'proofingNodeIds';
  load: Load;
  options: Option<Value>[];
};

/** What the new version takes over. */
export function ChoiceCard<Value>({ title, name, load, options }: Props<Value>) {
  const { value: held, setValue } = useField<Value[]>(name);
  const chosen = held ?? [];
  // In the order of the list, whatever the order of the taps.
  const choose = (isChosen: (value: Value) => boolean) =>
    setValue(options.map(({ value }) => value).filter(isChosen));
  const areAllChosen = options.every(({ value }) => chosen.includes(value));
  return (
    <Card
      title={title}
      headerRight={<Text style={text.link}>全选</Text>}
      onRightPress={() => choose(() => !areAllChosen)}
      hasSetCollapsed={false}
      isEmpty={load.data !== undefined && options.length === 0}
    >
      <Loaded load={load}>
        {() => (
          <Tiles>
            {options.map(({ value, label }) => (
              <Tile
                key={String(value)}
                label={label}
                isActive={chosen.includes(value)}
                onPress={() =>
                  choose((other) =>
                    other === value ? !chosen.includes(value) : chosen.includes(other),
                  )
                }
              />
            ))}
          </Tiles>
        )}
      </Loaded>
    </Card>
  );
}
