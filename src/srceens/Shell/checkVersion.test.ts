import { checkVersion } from './checkVersion';

test.each([
  { version: '1.2.0', forced: '1.3', prompted: '', expected: 'forced' },
  { version: '1.2.0', negotiated: '1.3.0', prompted: '', expected: 'negotiated' },
  { version: '1.2.0', negotiated: '1.3.0', prompted: '1.3.0', expected: null },
  { version: '1.3.0', negotiated: '1.4.0', prompted: '1.3.0', expected: 'negotiated' },
  { version: '1.2', negotiated: '1.2.0', prompted: '', expected: null },
  { version: undefined, forced: '9.0', negotiated: '9.0', prompted: '', expected: null },
  { version: '1.2.0', prompted: '', expected: null },
])(
  '$version with $forced forced, $negotiated offered and $prompted seen: $expected',
  ({ version, forced, negotiated, prompted, expected }) => {
    const config = {
      baseUrl: '',
      environmentType: 'prod',
      androidForceUpdateVersion: forced,
      androidNegotiateUpdateVersion: negotiated,
    };
    expect(checkVersion(config, prompted, { version, os: 'android' })).toBe(expected);
  },
);
