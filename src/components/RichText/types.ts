export type RichTextLeaf = {
  text: string;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  markRed?: boolean;
  /** Large type. */
  amplification?: boolean;
};

/** Records keep a formatted text as the JSON text of a list of these. */
export type RichTextParagraph = {
  type: 'paragraph';
  children?: RichTextLeaf[];
  /** Set on the texts that stand in where a record has none of its own. */
  init?: boolean;
};
