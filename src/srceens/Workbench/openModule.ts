import { router, type Href } from 'expo-router';

import type { MenuModule } from '@/store/menuStore';

/** The platform names the route: a path from the root, or the bare name of a route there. */
export function openModule({ moduleUrl }: MenuModule): void {
  if (moduleUrl) router.push(moduleUrl as Href);
}
