import { useState, type ReactNode } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { Pressable } from '@/components/Button/Pressable';
import { Icon } from '@/components/Icon/Icon';
import { TextSlot } from '@/components/Layout/TextSlot';
import { color, panel, space, text } from '@/components/theme';

import { FoldingPanel } from './FoldingPanel';

type TitledSection = { title: string; content: ReactNode };

type Props<Section> = {
  /** Each with `title` and `content`, or anything that the two functions below can draw. */
  sections: readonly Section[];
  renderHeader?: (section: Section, index: number, isOpen: boolean) => ReactNode;
  renderContent?: (section: Section) => ReactNode;
  /**
   * The places of the open sections, together with `onChange`. Without them the first section is open,
   * until a tap closes it or opens another one in its place.
   */
  activeSections?: number[];
  onChange?: (activeSections: number[]) => void;
  /** Laid over the card, and over each section in it. */
  customStyle?: StyleProp<ViewStyle>;
  sectionContainerStyle?: StyleProp<ViewStyle>;
};

/** A card with sections that fold, of which one is open at a time. */
export function Collapse<Section extends object = TitledSection>({
  sections,
  renderHeader = drawHeader,
  renderContent = drawContent,
  activeSections,
  onChange,
  customStyle,
  sectionContainerStyle,
}: Props<Section>) {
  const [opened, setOpened] = useState([0]);
  const open = activeSections ?? opened;
  const change = onChange ?? setOpened;
  return (
    <View style={[styles.card, customStyle]}>
      {sections.map((section, index) => {
        const isOpen = open.includes(index);
        return (
          <View key={index} style={sectionContainerStyle}>
            <Pressable
              role="button"
              aria-expanded={isOpen}
              onPress={() => change(isOpen ? [] : [index])}
            >
              {renderHeader(section, index, isOpen)}
            </Pressable>
            <FoldingPanel isOpen={isOpen}>{renderContent(section)}</FoldingPanel>
          </View>
        );
      })}
    </View>
  );
}

function drawHeader(section: object, _index: number, isOpen: boolean) {
  return (
    <View style={styles.header}>
      <Text numberOfLines={1} style={styles.title}>
        {(section as TitledSection).title}
      </Text>
      <Icon
        name="a-jiantoua2xialaxia"
        size={16}
        color={color.secondary}
        style={isOpen && styles.turned}
      />
    </View>
  );
}

function drawContent(section: object) {
  return (
    <View style={styles.content}>
      <TextSlot style={text.body}>{(section as TitledSection).content}</TextSlot>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...panel, margin: space.m },
  header: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: space.m },
  title: { ...text.strong, flex: 1 },
  turned: { transform: [{ rotate: '180deg' }] },
  content: { padding: space.m },
});
