import type { KeyboardEvent } from 'react';
import { View } from 'react-native';

import type * as phone from './keyView';

export const KeyView: typeof phone.KeyView = ({ keys, ...view }) => {
  const press = (event: KeyboardEvent) => {
    if (!Object.hasOwn(keys, event.key)) return;
    // The key would scroll the page.
    event.preventDefault();
    keys[event.key]();
  };
  return <View tabIndex={0} {...view} {...{ onKeyDown: press }} />;
};
