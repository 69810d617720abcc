/** The addresses of the feature, for `router`. */
export const listAt = '/finishProduct';

export const detailAt = (id: string) =>
  ({ pathname: '/finishProduct/detail/[id]', params: { id, type: 'detail' } }) as const;

/** With "add" it is a new check: an empty one without an id, else a copy. */
export const editorAt = (type: 'add' | 'edit', id = '0') =>
  ({ pathname: '/finishProduct/edit/[id]', params: { id, type } }) as const;

export const savedAt = (type: 'add' | 'edit', id = '0') =>
  ({ pathname: '/finishProduct/saveSuccess/[id]', params: { id, type } }) as const;

/** Stand in the address where there is no check. */
export const isNoCheck = (id: string) => id === '0' || id === '1';
