/** What else an option holds is handed back with it, once it is chosen. */
export type PickerOption = {
  label: string;
  value: string | number;
  children?: PickerOption[];
};

/** The index that is chosen on each level, from the top down. */
export type Path = number[];

/** One wheel for each level that exists anywhere in the tree, so that no wheel comes or goes. */
function countLevels(options: PickerOption[]): number {
  return 1 + Math.max(0, ...options.map(({ children }) => (children ? countLevels(children) : 0)));
}

/** The way to the given values, one for each level. An unknown or a missing one starts on the first. */
export function pathTo(options: PickerOption[], values: readonly unknown[]): Path {
  let list = options;
  return Array.from({ length: countLevels(options) }, (_, level) => {
    const index = Math.max(
      list.findIndex(({ value }) => value === values[level]),
      0,
    );
    list = list[index]?.children ?? [];
    return index;
  });
}

/**
 * The way after the wheels were turned to `indexes`. Those after a turned one start on the first option
 * of their new lists.
 */
export function turn(path: Path, indexes: number[]): Path {
  const turned = path.findIndex((index, level) => index !== indexes[level]);
  return turned < 0 ? path : path.map((_, level) => (level <= turned ? indexes[level] : 0));
}

/** What each wheel lists. One without options is empty, and so are all after it. */
export function columnsOf<Option extends PickerOption>(options: Option[], path: Path): Option[][] {
  let list = options;
  return path.map((index) => {
    const column = list;
    list = (column[index]?.children ?? []) as Option[];
    return column;
  });
}

export type ChosenOption<Option extends PickerOption> = Omit<Option, 'children'>;

export function chosenOptions<Option extends PickerOption>(
  options: Option[],
  path: Path,
): ChosenOption<Option>[] {
  return columnsOf(options, path).flatMap((column, level) => {
    const option = column[path[level]];
    if (!option) return [];
    const { children: _further, ...chosen } = option;
    return [chosen];
  });
}
