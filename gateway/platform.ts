import type { User } from './data/people';

/**
 * The sample data of one running platform: made when first asked for, perhaps from other sample data,
 * then shared and changed.
 */
export type Data = <Value>(make: (data: Data) => Value) => Value;

export type Platform = { data: Data; log: (line: string) => void };

export type Operation = `${'GET' | 'POST' | 'PUT' | 'DELETE'} /api/${string}`;

export type Call<Body = unknown> = {
  /** The parts of the path that the operation writes as `<name>`. */
  params: Record<string, string>;
  query: Record<string, string>;
  body: Body;
  /** Who asks. The operations that work signed out have nobody here and don't look. */
  user: User;
  /** The address under which the caller reaches this platform. */
  origin: string;
};

/**
 * Returns the data of the reply. `next` gives what the operation would have answered without this
 * handler.
 */
export type Handler = (call: Call<never>, next: () => unknown) => unknown;

type Routes = { [operation: Operation]: Handler };

/** The operations of one backend centre or feature. A new one joins the list in `features/index.ts`. */
export type Feature = (platform: Platform) => Routes;

/** What an operation of the app sends as its body, and what it resolves to. */
export type Sent<Operation extends (body: never, ...others: never[]) => unknown> =
  Parameters<Operation>[0];
export type Reply<Operation extends (...fields: never[]) => Promise<unknown>> = Awaited<
  ReturnType<Operation>
>;

/** A reply that is not the usual envelope around data. */
export class Answer {
  constructor(
    readonly status: number,
    readonly body: object,
  ) {}
}

/** The whole body of a reply, for the operations whose callers read it themselves. */
export const wholeBody = (body: object) => new Answer(200, body);

/** Refuses the call: the app shows the message. */
export function refuse(code: number, message: string): never {
  throw new Answer(200, { code, data: null, message });
}

/** Fails the call below the platform: 401 ends the session, 500 is a broken gateway. */
export function fail(status: number): never {
  throw new Answer(status, { code: status, data: null, message: `HTTP ${status}` });
}
