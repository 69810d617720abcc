import { Platform } from 'react-native';

import { Toast } from '@/components/Toast/Toast';
import { configStore } from '@/store/configStore';
import { globalStore } from '@/store/globalStore';

import { countChange, loseReply } from './changes';
import { transformReqToUTCTime } from './utcTime';

const timeout = 15_000;
const formType = 'application/x-www-form-urlencoded';

export type RequestOptions = {
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  headers?: Record<string, string>;
  params?: object;
  data?: unknown;
  /** A refusal shows no toast: for calls that nobody has asked for, or whose caller tells of it. */
  isQuiet?: boolean;
  /** What the call changes, in one word. Without a reply the person is told that it may be done. */
  does?: string;
  /** After an error of the platform (500 and above), too, the person is told that the call may be done. */
  isGrave?: boolean;
};

/** The body of every reply. */
export type ApiResponse<Data = unknown> = { code: number; data?: Data | null; message?: string };

const messages: Record<number, string> = {
  [-1]: '远程服务响应失败,请稍后重试',
  400: '400: 错误请求',
  401: '401: 访问令牌无效或已过期',
  403: '403: 拒绝访问',
  404: '404: 资源不存在',
  405: '405: 请求方法未允许',
  408: '408: 请求超时',
  500: '500: 访问服务失败',
  501: '501: 未实现',
  502: '502: 无效网关',
  503: '503: 服务不可用',
};

/** What a status code means; code 0 is success. */
export function checkStatus(code: number | undefined): {
  code: number | undefined;
  message: string;
} {
  if (code !== undefined && ((code >= 200 && code < 300) || code === 304)) {
    return { code: 0, message: 'success' };
  }
  const isKnown = code !== undefined && Object.hasOwn(messages, code);
  return { code, message: isKnown ? messages[code] : '连接错误' };
}

declare const withoutData: unique symbol;

/** What a successful reply without data resolves to: its body. Only `isWithoutData` tells it apart. */
export type NoData = { readonly [withoutData]: true; code: number; message?: string };

const bodiesWithoutData = new WeakSet<object>();

/**
 * Whether a result is the body of a reply that carried no data. Saves read its `code`; a look-up
 * takes it for nothing, a list for an empty one.
 */
export function isWithoutData(result: unknown): result is NoData {
  return typeof result === 'object' && result !== null && bodiesWithoutData.has(result);
}

/** What a look-up has found, or null. */
export function dataOf<Data>(result: Data | NoData | null | undefined): Data | null {
  return isWithoutData(result) ? null : (result ?? null);
}

type Refusal = (message: string) => void;

let onRefusedSession: Refusal | null = null;
/** The session was refused before anybody had called `whenSessionIsRefused`, as at a start. */
let isUntold = false;

/** Calls `act` when the platform no longer accepts the session. Returns the function that ends this. */
export function whenSessionIsRefused(act: Refusal): () => void {
  onRefusedSession = act;
  if (isUntold) act(messages[401]);
  isUntold = false;
  return () => {
    onRefusedSession = null;
  };
}

/**
 * The one way to the platform. Resolves to the reply's data (with `raw` to the whole body, whatever
 * its code) and rejects with a text for the user. A refusal by the platform has been shown as a
 * toast by then; a dead network has not.
 */
export async function request(url: string, options: RequestOptions, raw = false): Promise<unknown> {
  const { token } = globalStore.getState();
  const reply = await send(url, options, token);

  // Somebody else has signed in meanwhile: the reply is not for them, nor is a refused old session.
  const current = globalStore.getState().token;
  if (token && current && token !== current) throw messages[401];

  // Of several calls that a refused session had under way, the first one signs out.
  if (reply.status === 401 && token && token === current) {
    await globalStore.getState().logout();
    if (onRefusedSession) onRefusedSession(messages[401]);
    else isUntold = true;
  }
  const { does, isGrave, isQuiet } = options;
  const isLost = reply.isLost || (isGrave && Number(reply.status) >= 500);
  if (does && isLost) throw loseReply(does);
  const transport = checkStatus(reply.status);
  if (transport.code !== 0) throw transport.message;

  const body = (reply.body ?? {}) as ApiResponse;
  const status = checkStatus(body.code);
  if (does && status.code === 0) {
    if (body.data === false) throw '操作失败';
    countChange();
  }
  if (raw) return reply.body;
  if (status.code !== 0) {
    const said = typeof body.message === 'string' && body.message;
    const message = said || status.message;
    if (!isQuiet) Toast(message);
    throw message;
  }
  if (body.data !== undefined && body.data !== null) return body.data;
  bodiesWithoutData.add(body);
  return body;
}

type Reply = {
  status?: number;
  body?: unknown;
  /** The platform may have had the call all the same. */
  isLost?: boolean;
};

/** Calls that don't wait for the list of systems: they are about the person, and one of them loads that list. */
const personalCentres = /^\/api\/(am|permissioncenter|messagecenter)\//;

/** Sends one call. Without a reply (no network, time-out) there is no status either. */
async function send(
  url: string,
  { method = 'GET', headers = {}, params, data, does }: RequestOptions,
  token: string,
): Promise<Reply> {
  const { projectConfig, getHeaderSystemId, findSystems } = configStore.getState();
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  let isSent = false;
  try {
    if (token && !personalCentres.test(url)) await findSystems();
    const systemId = getHeaderSystemId(headers.__system__ || 'SCM');
    const { body, contentType } = encodeBody(data, headers['Content-Type']);
    // A phone doesn't tell whether it is offline.
    isSent = !abort.signal.aborted && globalThis.navigator?.onLine !== false;
    const response = await fetch(projectConfig.baseUrl + withQuery(url, params), {
      method,
      body,
      credentials: 'include',
      // A stored reply may be older than a save, and may be another person's.
      cache: 'no-store',
      signal: abort.signal,
      headers: {
        Authorization: token && `Bearer ${token}`,
        ...headers,
        ...contentType,
        // `plugins/requests.js` takes this header off, and sends the call only once, however the connection breaks.
        ...(does && Platform.OS === 'android' && { 'X-Send-Once': 'true' }),
        timezone: 'Asia/Shanghai',
        'Accept-Language': 'zh-CN',
        __system: systemId,
        systemId,
        clientCode: 'mobile',
      },
    });
    const { status } = response;
    // A gateway says these when the platform behind it didn't answer in time.
    if (!response.ok) return { status, isLost: status === 502 || status === 504 };
    const text = await response.text();
    // On Android, this is a reply that broke off after its headers.
    if (!text) return { status, isLost: true };
    return { status, body: JSON.parse(text) };
  } catch {
    return { isLost: isSent };
  } finally {
    clearTimeout(timer);
  }
}

function withQuery(url: string, params: object | undefined): string {
  const query = params && encodeForm(transformReqToUTCTime(params) as object);
  if (!query) return url;
  return url + (url.includes('?') ? '&' : '?') + query;
}

function encodeBody(data: unknown, type: string | undefined) {
  if (data === undefined) return {};
  // The client writes the boundary of a multipart form itself.
  if (data instanceof FormData) return { body: data };
  const converted = transformReqToUTCTime(data);
  if (type === formType) return { body: encodeForm(converted as object) };
  return {
    body: JSON.stringify(converted),
    contentType: { 'Content-Type': type ?? 'application/json' },
  };
}

/** Fields without a value are left out; empty texts stay. */
function encodeForm(fields: object): string {
  return Object.entries(fields)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
}
