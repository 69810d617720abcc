import { readdirSync } from 'node:fs';
import { join } from 'node:path';

import { request, type RequestOptions } from '@/utils/request';

import { jsonBody, pathQuery, pathQueryJson, query, queryText } from './operation';

jest.mock('@/utils/request', () => ({ request: jest.fn() }));

const sent = jest.mocked(request);

beforeEach(() => sent.mockReset());

describe('every operation of the catalogue', () => {
  type Operation = (argument: unknown) => Promise<unknown>;

  const centres = readdirSync(__dirname, { withFileTypes: true })
    .filter((entry) => entry.isDirectory())
    .map((entry) => entry.name);

  function operationsOf(centre: string): [name: string, operation: Operation][] {
    const folder = join(__dirname, centre);
    return readdirSync(folder).flatMap((file) =>
      Object.entries<Operation>(jest.requireActual(join(folder, file))),
    );
  }

  // An argument for every operation. It has no fields, but whatever path variable is read gets its own name.
  const argument = new Proxy<Record<string | symbol, unknown>>(
    {},
    { get: (record, key) => (typeof key === 'symbol' || key in record ? record[key] : key) },
  );

  const oddNames: Record<string, string> = {
    getInstantMessageNew: 'getInstantMessageopenAPInew',
    postAmUserChangeAccountPhoneCheckPwdSessionId: 'postUpdatePhone',
    postProductionFollowUpProductionFollowUpPushToOMS: 'postProductionFollowUpPushToOms',
    postReceiveOrderCenterPurchaseOrderToOMS: 'postReceiveOrderCenterPurchaseOrderToOms',
  };

  function nameOf([path, { method }]: [path: string, options: RequestOptions, raw?: boolean]) {
    const [, api, centre, ...segments] = path.replace(/\?.*/, '').split('/');
    const words = segments.flatMap((segment) => segment.split('-'));
    const capitals = words.map((word) => word.charAt(0).toUpperCase() + word.slice(1));
    const name = [method?.toLowerCase(), ...capitals].join('');
    return `/${api}/${centre}: ${oddNames[name] ?? name}`;
  }

  test.each(centres)('bears the name of what it calls in %s', async (centre) => {
    const operations = operationsOf(centre);
    for (const [, operation] of operations) await operation(argument);
    expect(sent.mock.calls.map(nameOf)).toEqual(
      operations.map(([name]) => `/api/${centre}: ${name}`),
    );
  });

  test('has a trace tag of its own', async () => {
    for (const [, operation] of centres.flatMap(operationsOf)) await operation(argument);
    const tags = sent.mock.calls.flatMap(([, { headers }]) => headers?.feTraceId ?? []);
    expect(tags.filter((tag, index) => tags.indexOf(tag) !== index)).toEqual([]);
  });
});

const detail = pathQuery<'id', unknown, { tab?: number }>('GET', '/api/centre/thing/<id>/detail');
const save = jsonBody<{ size: string }>('/api/centre/thing/save', { oms: true });
const options = { headers: { __system__: 'OMS' } };
const tagged = { feTraceId: expect.stringMatching(/^[0-9a-f]{32}$/) };
const json = { 'Content-Type': 'application/json' };

test.each<{ form: string; call: () => Promise<unknown>; path: string; record: RequestOptions }>([
  {
    form: 'a path variable stays one segment',
    call: () => detail({ id: '../a?b=1', tab: 2 }),
    path: '/api/centre/thing/..%2Fa%3Fb%3D1/detail',
    record: { method: 'GET', headers: tagged, params: { tab: 2 } },
  },
  {
    form: 'a body beside a path variable',
    call: () =>
      pathQueryJson<'id', string[]>('/api/centre/thing/<id>/sizes')({ id: 7 }, ['S', 'M']),
    path: '/api/centre/thing/7/sizes',
    record: { method: 'POST', headers: { ...tagged, ...json }, params: {}, data: ['S', 'M'] },
  },
  {
    form: 'the other system',
    call: () => save({ size: 'M' }),
    path: '/api/centre/thing/save',
    record: {
      method: 'POST',
      headers: { ...tagged, ...json, __system__: 'OMS' },
      data: { size: 'M' },
    },
  },
  {
    form: "the caller's headers replace all others, and the body stays",
    call: () => save({ size: 'M' }, options),
    path: '/api/centre/thing/save',
    record: { method: 'POST', ...options, data: { size: 'M' } },
  },
  {
    form: 'a query without arguments',
    call: () => query('GET', '/api/centre/thing/list')(),
    path: '/api/centre/thing/list',
    record: { method: 'GET', headers: tagged },
  },
  {
    form: 'a posted query has no body',
    call: () => query('POST', '/api/centre/thing/rename')({ name: '袖' }),
    path: '/api/centre/thing/rename',
    record: { method: 'POST', headers: tagged, params: { name: '袖' } },
  },
  {
    form: 'a query in the words of the caller',
    call: () => queryText('/api/centre/thing/texts')('name=a&name=b'),
    path: '/api/centre/thing/texts?name=a&name=b',
    record: { method: 'GET', headers: tagged },
  },
])('$form', async ({ call, path, record }) => {
  await call();
  expect(sent.mock.calls[0]?.slice(0, 2)).toEqual([path, record]);
});

test.each(['', '.', '..', undefined, null])('nothing is sent for the id %p', async (id) => {
  await expect(detail({ id: id as string })).rejects.toBe('参数错误');
  expect(sent).not.toHaveBeenCalled();
});
