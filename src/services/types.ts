/** One condition on the rows of a paged list. */
export type QueryCondition = {
  fieldName: string;
  /** How the platform reads the field: "guid", "string", "integer", "datetime" or a name of its own. */
  fieldType: string;
  operator: string;
  /** On conditions that come from a filter. */
  type?: 'select';
  /** On conditions that come from a search text, which may match any of the fields. */
  relation?: 'or';
  value: unknown[];
};

export type QueryGroup = { filters: { conditions?: QueryCondition[] }[] };

/** The body of every paged list operation. Lists add fields of their own beside these. */
export type PagedQuery = {
  /** Counted from 1. */
  pageIndex: number;
  pageSize: number;
  sorting: string;
  searchType?: number;
  filterQuery?: QueryGroup;
  fuzzyQuery?: QueryGroup;
  globalQuery?: QueryGroup;
  tableQuery?: QueryGroup;
  [field: string]: unknown;
};

export type PagedResult<Row, MapRow = Row> = {
  items?: Row[] | null;
  hasNextPage?: boolean;
  totalCount?: number;
  /** The rows to place on the map, from lists that have one. */
  mapList?: MapRow[] | null;
};

/** A file that the platform keeps with a record. Its address is `externalUrl` followed by `filePath`. */
export type StoredFile = { id: string; externalUrl: string; filePath: string; fileName: string };

/** A choice in a picker or a filter. */
export type Option<Value = string> = { label: string; value: Value };
