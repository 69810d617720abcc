import { request, type NoData, type RequestOptions } from '@/utils/request';

/**
 * Every platform operation is one line: one of the forms below with its path. They differ in what
 * the caller gives (a body, query fields, a part of the path) and all end in `request`. The caller's
 * own options win over the operation's, field by field.
 */
type Method = NonNullable<RequestOptions['method']>;

type Flags = Pick<RequestOptions, 'does' | 'isGrave'> & {
  method?: Method;
  /** Travels with the id of the supplier portal's system instead of the brand's. */
  oms?: true;
  /** Resolves to the whole reply, whatever its code: the caller judges it, and no toast is shown. */
  wholeBody?: true;
  noTag?: true;
};

/** With `wholeBody`, a call resolves to the reply's body. Otherwise to its data, which may be missing: `NoData`. */
type WholeBody = Flags & { wholeBody: true };
type Answer<Result> = Promise<Result | NoData>;

type Call = { path: string; params?: object; data?: unknown; type?: string };

function call(method: Method, tagPath: string, flags: Flags, { path, type, ...sent }: Call) {
  const headers: Record<string, string> = {};
  if (!flags.noTag) headers.feTraceId = traceTag(method + tagPath);
  if (type) headers['Content-Type'] = type;
  if (flags.oms) headers.__system__ = 'OMS';
  const { does, isGrave } = flags;
  const own = { method, headers, does, isGrave, ...sent };
  return (options?: RequestOptions) =>
    request(path, { ...own, ...options }, flags.wholeBody) as Promise<never>;
}

const json = 'application/json';

type JsonBody<Data, Reply> = (data: Data, options?: RequestOptions) => Reply;

export function jsonBody<Data, Result = unknown>(
  path: string,
  flags: WholeBody,
): JsonBody<Data, Promise<Result>>;
export function jsonBody<Data, Result = unknown>(
  path: string,
  flags?: Flags,
): JsonBody<Data, Answer<Result>>;
export function jsonBody(path: string, flags: Flags = {}): JsonBody<unknown, Promise<never>> {
  return (data, options) =>
    call(flags.method ?? 'POST', path, flags, { path, data, type: json })(options);
}

type Query<Params, Reply> = (params?: Params, options?: RequestOptions) => Reply;

export function query<Params extends object, Result = unknown>(
  method: Method,
  path: string,
  flags: WholeBody,
): Query<Params, Promise<Result>>;
export function query<Params extends object, Result = unknown>(
  method: Method,
  path: string,
  flags?: Flags,
): Query<Params, Answer<Result>>;
export function query(
  method: Method,
  path: string,
  flags: Flags = {},
): Query<object, Promise<never>> {
  return (params, options) => call(method, path, flags, { path, params })(options);
}

type Segment = string | number;

type PathWith<Variable extends string> = `${string}<${Variable}>${string}`;

/** The path holds one variable, written `<name>`; the caller's other fields become the query. */
export function pathQuery<
  Variable extends string,
  Result = unknown,
  Params extends object = object,
>(method: Method, path: PathWith<Variable>, flags: Flags = {}) {
  return async (
    fields: Record<Variable, Segment> & Params,
    options?: RequestOptions,
  ): Answer<Result> => call(method, path, flags, fillPath(path, fields))(options);
}

export function pathQueryJson<
  Variable extends string,
  Data,
  Result = unknown,
  Params extends object = object,
>(path: PathWith<Variable>, flags: Flags = {}) {
  return async (
    fields: Record<Variable, Segment> & Params,
    data: Data,
    options?: RequestOptions,
  ): Answer<Result> =>
    call('POST', path, flags, { ...fillPath(path, fields), data, type: json })(options);
}

export function noParameters<Result = unknown>(method: Method, path: string, flags: Flags = {}) {
  return (options?: RequestOptions): Answer<Result> => call(method, path, flags, { path })(options);
}

/** One part for each field: files as they are, records as JSON. */
export function multipart<Data extends object, Result = unknown>(path: string) {
  return (data: Data, options?: RequestOptions): Answer<Result> => {
    const form = new FormData();
    for (const [name, value] of Object.entries(data)) {
      if (value === undefined || value === null) continue;
      const isRecord = typeof value === 'object' && !(value instanceof Blob);
      form.append(name, isRecord ? JSON.stringify(value) : value);
    }
    return call('POST', path, {}, { path, data: form })(options);
  };
}

export function urlEncoded<Data extends object, Result = unknown>(path: string) {
  const type = 'application/x-www-form-urlencoded';
  const flags: Flags = { wholeBody: true, noTag: true };
  return (data: Data, options?: RequestOptions): Promise<Result> =>
    call('POST', path, flags, { path, data, type })(options);
}

/** The caller writes the query itself, for names that occur several times. */
export function queryText<Result = unknown>(path: string) {
  return (text: string, options?: RequestOptions): Answer<Result> =>
    call('GET', path, {}, { path: `${path}?${text}` })(options);
}

/** An id may come from a link that anybody can write, so it must stay one segment of the path. */
function fillPath(path: string, fields: object): Pick<Call, 'path' | 'params'> {
  const name = /<(\w+)>/.exec(path)?.[1] ?? '';
  const { [name]: value, ...params } = fields as Record<string, unknown>;
  const segment = String(value ?? '');
  if (segment === '' || segment === '.' || segment === '..') throw '参数错误';
  return { path: path.replace(`<${name}>`, () => encodeURIComponent(segment)), params };
}

/** 32 hexadecimal digits that tell the operation to the platform's tracing. */
export function traceTag(operation: string): string {
  return [0, 1, 2, 3]
    .map((seed) => {
      let hash = 0x811c9dc5 + seed;
      for (const character of operation) {
        hash = Math.imul(hash ^ character.charCodeAt(0), 0x01000193);
      }
      return (hash >>> 0).toString(16).padStart(8, '0');
    })
    .join('');
}
