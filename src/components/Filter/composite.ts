import type { FilterValues } from '@/components/BaseList/query';

/**
 * What the bar gives to a filter that brings its own options. Such a filter is there for as long as the
 * bar, and remembers what was looked at while its panel is closed.
 */
export type CompositeProps = {
  isOpen: boolean;
  onClose: () => void;
  /** Takes the fields that the filter stands for, and closes its panel. */
  onChange: (values: FilterValues) => void;
  /** What the button says; its title for an empty text. */
  setLabel: (label: string) => void;
};
