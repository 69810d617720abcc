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
