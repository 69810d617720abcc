import { withoutSecrets } from './withoutSecrets';

test('a report names the path of a request and nothing that travelled with it', () => {
  const url = 'https://gateway/api/am/account/check?password=secret&user=li';
  const event = {
    message: `GET ${url} failed`,
    request: { url, headers: { Authorization: 'secret' }, data: 'secret' },
    extra: { error: new Error(`"/api/sms?phone=secret": 500`), attempts: 2 },
    spans: [
      {
        description: `GET ${url}`,
        data: {
          url,
          'http.query': 'password=secret',
          'http.request.header.authorization': 'secret',
          'http.response.status_code': 500,
        },
      },
    ],
  };
  expect(withoutSecrets(event)).toEqual({
    message: 'GET https://gateway/api/am/account/check failed',
    extra: { error: 'Error: "/api/sms": 500', attempts: 2 },
    spans: [
      {
        description: 'GET https://gateway/api/am/account/check',
        data: {
          url: 'https://gateway/api/am/account/check',
          'http.response.status_code': 500,
        },
      },
    ],
  });
});

test.each([
  ['Authorization: Bearer abc.def-1 was refused', 'Authorization: … was refused'],
  ['sent with Bearer abc.def-1, twice', 'sent with …, twice'],
  [`{"access_token":"a b","code":500}`, `{"access_token":…,"code":500}`],
  ['Password=abc&user=li', 'Password=…&user=li'],
  ['Unexpected token < in JSON at position 0', 'Unexpected token < in JSON at position 0'],
])('%s', (text, expected) => {
  expect(withoutSecrets(text)).toBe(expected);
});

test('fields that hold a secret are left out at any depth', () => {
  const props = { token: 'a', user: { passWord: 'b', name: 'li', Authorization: 'c' } };
  expect(withoutSecrets({ props })).toEqual({ props: { user: { name: 'li' } } });
});
