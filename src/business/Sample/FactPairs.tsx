import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Fact } from '@/components/Text/Fact';
import { space } from '@/components/theme';

/** A fact takes half a line. Null leaves the other half empty, so that a fact has a line to itself. */
export type FactPair = [label: string, value: ReactNode] | null;

/** The facts of a sample, two to a line. */
export function FactPairs({ facts }: { facts: readonly FactPair[] }) {
  return (
    <View style={styles.grid}>
      {facts.map((fact, index) =>
        fact ? (
          <Fact
            key={fact[0]}
            label={`${fact[0]}：`}
            value={fact[1]}
            numberOfLines={1}
            style={styles.fact}
          />
        ) : (
          <View key={index} style={styles.fact} />
        ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s },
  fact: { width: '50%', paddingRight: space.s },
});
