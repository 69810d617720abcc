/** The types of conversations. The platform sends some of them as numbers. */
export const MESSAGE_TYPE_ENUM = {
  USER: '1',
  GROUP: '2',
  ORDINARY: '3',
  /** About a record, to which a banner leads. */
  BUSINESS: '4',
  TODO: '5',
  APPROVAL: '6',
  ANNOUNCEMENT: '7',
} as const;

const answered: string[] = [
  MESSAGE_TYPE_ENUM.USER,
  MESSAGE_TYPE_ENUM.GROUP,
  MESSAGE_TYPE_ENUM.BUSINESS,
];

/** Somebody reads what is written there. */
export const canBeAnswered = (type: string) => answered.includes(type);
