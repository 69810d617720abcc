import {
  addMention,
  changeText,
  emptyValue,
  joinValues,
  snapSelection,
  withoutStart,
  type EditorValue,
} from './mentions';

/**
 * "[Anna]" is a mention of Anna, and "|" the caret or an end of the selection: "hi [Anna] |you|" is
 * "hi @Anna you" with "you" selected.
 */
function read(sketch: string) {
  const value: EditorValue = { displayText: '', mentions: [] };
  const bounds: number[] = [];
  for (const sign of sketch) {
    const { length } = value.displayText;
    if (sign === '|') bounds.push(length);
    else if (sign !== ']') value.displayText += sign === '[' ? '@' : sign;
    if (sign === '[') value.mentions.push({ id: '', name: '', start: length });
    if (sign === ']') {
      const mention = value.mentions.at(-1)!;
      mention.id = mention.name = value.displayText.slice(mention.start + 1);
    }
  }
  const [start = 0, end = start] = bounds;
  return { value, selection: { start, end } };
}

/** The way back, without the caret. */
function sketch({ displayText, mentions }: EditorValue): string {
  return [...mentions].reverse().reduce((text, { start, name }) => {
    const end = start + 1 + name.length;
    expect(text.slice(start, end)).toBe(`@${name}`);
    return `${text.slice(0, start)}[${name}]${text.slice(end)}`;
  }, displayText);
}

test.each([
  ['typed in front', '|[Anna] hi', 'x@Anna hi', 'x[Anna] hi'],
  ['typed behind a space', '[Anna] |[Bob]', '@Anna x@Bob', '[Anna] x[Bob]'],
  ['a letter right behind a name', '[Ann]| [Bob]', '@Anna @Bob', '@Anna [Bob]'],
  ['the space right behind a name again', '[Anna]|hi', '@Anna hi', '[Anna] hi'],
  ['typed inside a name', '[An|na] [Bob]', '@Anxna @Bob', '@Anxna [Bob]'],

  ['backspace at the end of a mention', 'hi [Anna]| [Bob]', 'hi @Ann @Bob', 'hi  [Bob]'],
  ['backspace between equal letters', '[An|na] hi', '@Ana hi', ' hi'],
  ['backspace behind the space', '[Anna] |[Bob]', '@Anna@Bob', '[Anna][Bob]'],
  ['backspace in front of a mention', 'x|[Anna]', '@Anna', '[Anna]'],
  ['backspace on the letter behind a name', '[Ann] nn|', '@Ann n', '[Ann] n'],
  ['backspace on a name of emoji', '[😀]|', '@', ''],
  ['a word removed in a name', '[Anna Li]|', '@Anna ', ''],
  ['a deletion forward', '|[Anna] [Bob]', 'Anna @Bob', 'Anna [Bob]'],

  ['a selection removed', 'a| [Anna] |[Bob]', 'a@Bob', 'a[Bob]'],
  ['a selection replaced by as much', '|[Anna]| [Bob]', 'hello @Bob', 'hello [Bob]'],
  ['a selection replaced by its own beginning', '|[Anna] a|[Bob]', '@Anna@Bob', '@Anna[Bob]'],
  ['a selection replaced by more', 'a|b|c [Anna]', 'axyzc @Anna', 'axyzc [Anna]'],
  ['part of a name removed with what follows', '[An|na] h|i', '@Ani', '@Ani'],

  [
    'an input method commits less than was typed',
    '[Anna] nihao|[Bob]',
    '@Anna 你好@Bob',
    '[Anna] 你好[Bob]',
  ],
  ['an input method rewrites a name', '[Anna]| hi', '@Annie hi', '@Annie hi'],
  ['an input method has moved the caret before', 'ab|[Anna]', 'a@Anna', 'a[Anna]'],
  ['an undo far from the caret', '[Anna] hi [Bob] you|', '@Anna @Bob you', '[Anna] [Bob] you'],
])('%s', (_edit, before, text, after) => {
  const { value, selection } = read(before);
  expect(sketch(changeText(value, text, selection).value)).toBe(after);
});

test.each([
  ['|', '@', true],
  ['a|', 'a@', true],
  ['a@|', 'a@@', true],
  ['@a|', '@', true],
  ['@[Anna]|', '@@Ann', true],
  // The picker was closed, and something else is edited.
  ['|a@', 'xa@', false],
  ['a|b', 'a@b', false],
  ['a@b|', 'a@bc', false],
])('from "%s" to "%s" asks for a person: %p', (before, text, isTrigger) => {
  const { value, selection } = read(before);
  expect(changeText(value, text, selection).isTrigger).toBe(isTrigger);
});

test.each([
  ['@', '[Bob] '],
  ['hi@', 'hi [Bob] '],
  ['[Anna]   @', '[Anna] [Bob] '],
  ['  a [Anna] @', 'a [Anna] [Bob] '],
])('Bob picked after "%s"', (before, after) => {
  expect(sketch(addMention(read(before).value, { id: 'Bob', name: 'Bob' }))).toBe(after);
});

test.each([
  ['grown to the right into a name', 'a |b| [Anna]', 'a |b [An|na]', 'b @Anna'],
  ['grown to the left into a name', '[Anna] |b|', '[An|na] b|', '@Anna b'],
  ['grown inside a name', '[An|na]', '[A|nn|a]', '@Anna'],
  ['shrunk from the right into a name', '|a [Anna] b|', '|a [An|na] b', 'a '],
  ['shrunk from the right behind a name', '|[Anna] b|', '|[Anna] |b', '@Anna '],
  ['shrunk from the left into a name', '|a [Anna] b|', 'a [An|na] b|', ' b'],
  ['shrunk to a part of a name', '|[Anna]|', '[A|nn|a]', ''],
])('a selection %s', (_change, before, reported, selected) => {
  const { value, selection } = read(reported);
  const { start, end } = snapSelection(selection, read(before).selection, value.mentions);
  expect(value.displayText.slice(start, end)).toBe(selected);
  expect(end).toBeGreaterThanOrEqual(start);
});

test('a returned text goes in front of what was typed since', () => {
  const returned = read('[Anna] hi').value;
  expect(sketch(joinValues(returned, read('and [Bob]').value))).toBe('[Anna] hi and [Bob]');
  expect(joinValues(returned, emptyValue)).toBe(returned);
});

test.each([
  ['[Anna] hi', ''],
  ['[Anna] hi and [Bob]', 'and [Bob]'],
  ['[Anna] high', '[Anna] high'],
  ['oh [Anna] hi', 'oh [Anna] hi'],
])('"[Anna] hi" taken out of "%s" leaves "%s"', (typed, left) => {
  expect(sketch(withoutStart(read(typed).value, read('[Anna] hi').value))).toBe(left);
});
