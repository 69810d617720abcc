import { isPlainObject } from 'es-toolkit/predicate/isPlainObject';

const secretName = 'token|passw|pwd|secret|credential|authorization|cookie';

/** Passwords travel in queries, tokens in headers, people's data in bodies. */
const secretField = new RegExp(`^request$|query|fragment|header|body|${secretName}`, 'i');

/** Left out of texts: the query of an address, a bearer's token, and what follows such a name. */
const secretsInText = [
  { pattern: /[?#][^\s?#=]+=[^\s"'<>]*/g, rest: '' },
  { pattern: /\bBearer\s+[^\s"',;]+/gi, rest: '…' },
  {
    pattern: new RegExp(
      `(\\w*(?:${secretName})\\w*["']?\\s*[:=]\\s*)("[^"]*"|'[^']*'|[^\\s,;&}]+)`,
      'gi',
    ),
    rest: '$1…',
  },
];

/** A copy of what is about to be reported that tells no more of a request than its path. */
export function withoutSecrets<Value>(value: Value): Value {
  return copy(value) as Value;
}

function copy(value: unknown): unknown {
  if (typeof value === 'string') {
    return secretsInText.reduce((text, { pattern, rest }) => text.replace(pattern, rest), value);
  }
  if (value instanceof Error) return copy(String(value));
  if (Array.isArray(value)) return value.map(copy);
  // The reporting client's own parts refer to each other, and stay on the phone.
  if (!isPlainObject(value)) return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([name]) => !secretField.test(name))
      .map(([name, item]) => [name, copy(item)]),
  );
}
