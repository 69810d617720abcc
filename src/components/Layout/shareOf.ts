/**
 * The width of one of so many cells in a line that wraps. A hair less than its share: on common phones, five fifths
 * come out wider than the line, and the last cell would fall out of it.
 */
export const shareOf = (count: number) => `${99.99 / count}%` as const;
