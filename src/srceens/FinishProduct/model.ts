/** Where the goods come from. */
export const ORIGINTYPE = { PURCHASE: 1, REMARK: 4 } as const;

/** Whether all pieces are inspected or some. */
export const PRODUCTQCTYPE = { ALLCHECK: 1, SPOTCHECK: 2 } as const;

/** What has a quantity of its own. */
export const PRODUCTQCDIMENSION = { STYLE: 1, COLOR: 2, SKU: 3 } as const;

/** Quality items with their unqualified pieces, or with points for major and minor defects. */
export const PRODUCTQC_MODE = { PROJECT: 1, SECONDARYPOINTMODE: 2 } as const;
