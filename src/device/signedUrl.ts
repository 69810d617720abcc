import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

export type StorageAccess = {
  accessKeyId: string;
  accessKeySecret: string;
  securityToken: string;
  bucket: string;
};

type Request = { access: StorageAccess; region: string; key: string; contentType: string };

/** How long after signing an upload may begin, in seconds. */
const lifetime = 600;

/**
 * The path and query of one PUT to the Alibaba Cloud Object Storage Service, signed in its version 4.
 */
export function signedPath(
  { access, region, key, contentType }: Request,
  now = new Date(),
): string {
  const time = now.toISOString().replace(/[-:]|\.\d+/g, '');
  const scope = [time.slice(0, 8), region, 'oss', 'aliyun_v4_request'];
  const path = `/${key.split('/').map(encode).join('/')}`;
  const query = Object.entries({
    'x-oss-credential': [access.accessKeyId, ...scope].join('/'),
    'x-oss-date': time,
    'x-oss-expires': String(lifetime),
    'x-oss-security-token': access.securityToken,
    'x-oss-signature-version': 'OSS4-HMAC-SHA256',
  })
    .map(([name, value]) => `${name}=${encode(value)}`)
    .join('&');

  const request = [
    'PUT',
    `/${access.bucket}${path}`,
    query,
    `content-type:${contentType}\n`,
    '',
    'UNSIGNED-PAYLOAD',
  ].join('\n');
  const text = [
    'OSS4-HMAC-SHA256',
    time,
    scope.join('/'),
    bytesToHex(sha256(utf8ToBytes(request))),
  ];
  const signature = [...scope, text.join('\n')].reduce(
    (secret, part) => hmac(sha256, secret, utf8ToBytes(part)),
    utf8ToBytes(`aliyun_v4${access.accessKeySecret}`),
  );
  return `${path}?${query}&x-oss-signature=${bytesToHex(signature)}`;
}

/** Stricter than `encodeURIComponent`: the service signs these characters encoded. */
function encode(text: string): string {
  return encodeURIComponent(text).replace(
    /[!'()*]/g,
    (character) => `%${character.charCodeAt(0).toString(16).toUpperCase()}`,
  );
}
