import { userOfToken } from './data/people';
import { features } from './features';
import {
  Answer,
  fail,
  refuse,
  type Call,
  type Handler,
  type Operation,
  type Platform,
} from './platform';

type Asked = Omit<Call, 'params' | 'user'> & { token: string | undefined };

/** Operations that work before anybody has signed in. */
const open =
  /^\/api\/(am|middlegroundfoundationcenter\/area|infrastructurecenter\/language-text)\//;

/** Finds the handler of each operation and puts what it returns into the platform's envelope. */
export function createApi(platform: Platform) {
  const routes = features
    .flatMap((feature) => Object.entries(feature(platform)))
    .map(([operation, handler]) => toRoute(operation, handler))
    // "<id>" would take "page-list" too: paths without a variable go first.
    .sort((a, b) => a.variables - b.variables);

  return {
    async answer(method: string, path: string, { token, ...asked }: Asked): Promise<Answer> {
      const operation = `${method} ${path}`;
      const user = userOfToken(platform.data, token);
      const candidates = routes.filter(({ pattern }) => pattern.test(operation));
      const ask = (index: number): unknown => {
        const route = candidates[index];
        if (!route) return refuse(501, `样例平台尚未提供 ${operation}`);
        const { groups = {} } = route.pattern.exec(operation) ?? {};
        const params = Object.fromEntries(
          Object.entries(groups).map(([name, value]) => [name, decode(value)]),
        );
        return route.handler({ ...asked, user, params } as Call<never>, () => ask(index + 1));
      };
      try {
        if (!user && !open.test(path)) fail(401);
        const result = await ask(0);
        if (result instanceof Answer) return result;
        return new Answer(200, { code: 200, data: result ?? null, message: '' });
      } catch (thrown) {
        if (thrown instanceof Answer) return thrown;
        platform.log(`${operation}: ${describe(thrown)}`);
        return new Answer(200, { code: 500, data: null, message: '样例平台内部错误' });
      }
    },

    /** Lets a handler answer before the platform's own does. Returns the way back. */
    on(operation: Operation, handler: Handler): () => void {
      const route = toRoute(operation, handler);
      routes.unshift(route);
      return () => void routes.splice(routes.indexOf(route), 1);
    },
  };
}

function toRoute(operation: string, handler: Handler) {
  const pattern = operation.replaceAll('.', '\\.').replace(/<(\w+)>/g, '(?<$1>[^/]+)');
  const variables = operation.split('<').length - 1;
  return { pattern: new RegExp(`^${pattern}$`), variables, handler };
}

export function decode(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    return path;
  }
}

export const describe = (error: unknown) => (error instanceof Error ? error.stack : String(error));
