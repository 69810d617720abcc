import type { ReactNode } from 'react';

import { Boundary } from '@/components/Empty/Boundary';

type Props<Tab> = { route: Tab; render: (props: { route: Tab }) => ReactNode };

/** The content of one tab. If it can't be drawn, the other tabs still work. */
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
