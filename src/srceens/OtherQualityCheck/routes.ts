import type { Href } from 'expo-router';

import type { QcKind } from './kind';

type Kind = Pick<QcKind, 'path'>;
type Row = { id: string; status: number };

/** The addresses of a kind of checks, for `router`. */
export const routesOf = ({ path }: Kind) => ({
  addAt: `${path}/edit?type=add` as Href,
  editAt: ({ id, status }: Row): Href => ({
    pathname: `${path}/edit`,
    params: { type: 'edit', id, status },
  }),
  copyAt: ({ id }: Row): Href => ({ pathname: `${path}/edit`, params: { type: 'copy', id } }),
  detailAt: ({ id, status }: Row): Href => ({
    pathname: `${path}/detail/[id]`,
    params: { id, type: 'detail', status },
  }),
});
