import type { ReactNode } from 'react';

import { Boundary } from '@/components/Empty/Boundary';

type Props<Tab> = { route: Tab; render: (props: { route: Tab }) => ReactNode };

/** One that can't be drawn leaves the others alive. */
export function TabScene<Tab>(scene: Props<Tab>) {
  return (
    <Boundary>
      <Drawn {...scene} />
    </Boundary>
  );
}

function Drawn<Tab>({ route, render }: Props<Tab>) {
  return render({ route });
}
