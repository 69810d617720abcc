/** Passwords travel in queries, tokens in headers, people's data in bodies. */
const secretField = /^request$|query|fragment|header|cookie|body/i;
const queryInText = /[?#][^\s?#=]+=[^\s"'<>]*/g;

/** A copy of what is about to be reported that tells no more of a request than its path. */
export function withoutSecrets<Value>(value: Value): Value {
  return copy(value) as Value;
}

function copy(value: unknown): unknown {
  if (typeof value === 'string') return value.replace(queryInText, '');
  if (value instanceof Error) return copy(String(value));
  if (Array.isArray(value)) return value.map(copy);
  if (!isPlainRecord(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !secretField.test(name))
      .map(([name, item]) => [name, copy(item)]),
  );
}

function isPlainRecord(value: unknown): value is Record<string, unknown> {
  return (
    typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype
  );
}
