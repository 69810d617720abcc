/** Where the text names somebody: an "@" at `start`, and then the name. */
export type Mention = { start: number; id: string; name: string };

/** What the field holds. The mentions stand in the order of the text. */
export type EditorValue = { displayText: string; mentions: Mention[] };

export type Selection = { start: number; end: number };

export const emptyValue: EditorValue = { displayText: '', mentions: [] };

const endOf = ({ start, name }: Mention) => start + 1 + name.length;
const isCaret = ({ start, end }: Selection) => start === end;

type Change = {
  value: EditorValue;
  /** Set when the text isn't the one that the field reported. */
  caret?: number;
  /** The text now ends in an "@" that wants a name. */
  isTrigger: boolean;
};

/**
 * What becomes of the value when the field reports a new text. `selection` is the one before the edit.
 * A backspace in a mention removes all of it.
 */
export function changeText(value: EditorValue, text: string, selection: Selection): Change {
  if (text === value.displayText) return { value, isTrigger: false };
  const edit = findEdit(value.displayText, text, selection);
  const isBackspace = isCaret(selection) && edit.end === selection.start && !edit.insertion;
  const removed = value.mentions.find(
    (mention) => isBackspace && mention.start <= edit.start && edit.end <= endOf(mention),
  );
  const whole = removed && { start: removed.start, end: endOf(removed), insertion: '' };
  const changed = replace(value, whole ?? edit);
  const isAtEnd = (whole ?? edit).end === value.displayText.length;
  return {
    value: changed,
    caret: whole?.start,
    isTrigger: isAtEnd && changed.displayText.endsWith('@'),
  };
}

/** A stretch of the old text and what now stands in its place. */
type Edit = Selection & { insertion: string };

/**
 * The two texts alone don't tell which of two equal letters was removed; the selection does. But not
 * every edit happens there: an input method also replaces what stands in front of the caret.
 */
function findEdit(before: string, after: string, selection: Selection): Edit {
  const shorter = Math.min(before.length, after.length);
  let head = 0;
  while (head < shorter && before[head] === after[head]) head += 1;
  let tail = 0;
  while (tail < shorter && before.at(-1 - tail) === after.at(-1 - tail)) tail += 1;

  if (isCaret(selection)) {
    const removed = Math.max(0, before.length - after.length);
    head = Math.min(head, Math.max(selection.start - removed, shorter - tail));
  } else {
    head = Math.min(head, selection.start);
    tail = Math.min(tail, before.length - selection.end);
  }
  tail = Math.min(tail, shorter - head);
  return {
    start: head,
    end: before.length - tail,
    insertion: after.slice(head, after.length - tail),
  };
}

/** Mentions behind the stretch move with their text; those that it touches become plain text. */
function replace({ displayText, mentions }: EditorValue, edit: Edit): EditorValue {
  const { start, end, insertion } = edit;
  const shift = insertion.length - (end - start);
  // A letter right behind a name makes it another name.
  const isContinuation = /^\S/.test(insertion);
  const isInFront = (mention: Mention) =>
    isContinuation ? endOf(mention) < start : endOf(mention) <= start;
  return {
    displayText: displayText.slice(0, start) + insertion + displayText.slice(end),
    mentions: mentions.flatMap((mention) => {
      if (mention.start >= end) return { ...mention, start: mention.start + shift };
      return isInFront(mention) ? mention : [];
    }),
  };
}

/** The picked person's name takes the place of the "@" at the end of the text. */
export function addMention(value: EditorValue, person: { id: string; name: string }): EditorValue {
  const end = value.displayText.search(/\S/);
  const { displayText, mentions } = replace(value, { start: 0, end, insertion: '' });
  const before = displayText.slice(0, -1).trimEnd();
  const added = { ...person, start: before ? before.length + 1 : 0 };
  return {
    displayText: `${before.padEnd(added.start)}@${person.name} `,
    mentions: [...mentions, added],
  };
}

/** One text in front of another. */
export function joinValues(first: EditorValue, second: EditorValue): EditorValue {
  if (!second.displayText) return first;
  const insertion = `${first.displayText} `;
  const { displayText, mentions } = replace(second, { start: 0, end: 0, insertion });
  return { displayText, mentions: [...first.mentions, ...mentions] };
}

/** Undoes `joinValues`, unless the first text has been edited. */
export function withoutStart(value: EditorValue, first: EditorValue): EditorValue {
  if (value.displayText === first.displayText) return emptyValue;
  const start = `${first.displayText} `;
  if (!value.displayText.startsWith(start)) return value;
  return replace(value, { start: 0, end: start.length, insertion: '' });
}

/**
 * Selects mentions as a whole: a selection that grows takes each one that it reaches, one that
 * shrinks lets it go.
 */
export function snapSelection(next: Selection, held: Selection, mentions: Mention[]): Selection {
  if (isCaret(next)) return next;
  const isGrowing = next.end - next.start > held.end - held.start;
  const snap = (index: number, isEnd: boolean) => {
    const cut = mentions.find((mention) => mention.start < index && index < endOf(mention));
    if (!cut) return index;
    return isGrowing === isEnd ? endOf(cut) : cut.start;
  };
  const start = snap(next.start, false);
  // Shrunk to a part of one mention, nothing of it remains.
  return { start, end: Math.max(start, snap(next.end, true)) };
}
