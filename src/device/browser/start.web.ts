import { askForLost } from '../lost';
import { measureColumn } from './appColumn';
import { tellBack } from './backPresses';
import { ignoreCoveredPages } from './layoutEvents';
import { openByEnter } from './openByEnter';
import { pressBySpace } from './pressBySpace';
import { routerHistory } from './routerHistory';
import { turnTabs } from './turnTabs';

// An import could not be written to.
// eslint-disable-next-line @typescript-eslint/no-require-imports
const router = require('expo-router/build/fork/createMemoryHistory');
router.createMemoryHistory = () => routerHistory;

function closeByEscape(event: KeyboardEvent) {
  // Escape also ends the input of a Chinese character.
  if (event.key === 'Escape' && !event.isComposing) tellBack();
}

// With `true`, a listener gets the key before the element that has the focus, which may keep it to itself.
document.addEventListener('keydown', closeByEscape, true);
document.addEventListener('keydown', openByEnter, true);
document.addEventListener('keydown', pressBySpace);
document.addEventListener('keydown', turnTabs);

addEventListener('online', askForLost);

measureColumn();
ignoreCoveredPages();
