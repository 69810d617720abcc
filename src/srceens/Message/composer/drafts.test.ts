import { globalStore } from '@/store/globalStore';
import { userStore } from '@/store/userStore';

import { draftOf, drafts } from './drafts';

const signIn = (id: string) => {
  globalStore.setState({ token: '' });
  globalStore.setState({ token: `token of ${id}` });
  expect(draftOf('group').displayText).toBe('');
  userStore.setState({ baseInfo: { id } });
};
const write = (displayText: string) => drafts.setState({ group: { displayText, mentions: [] } });

test('unsent texts survive the end of a session, for their writer alone', () => {
  signIn('Anna');
  write('明天见');
  signIn('Anna');
  expect(draftOf('group').displayText).toBe('明天见');
  signIn('Bob');
  expect(draftOf('group').displayText).toBe('');
  write('收到');
  signIn('Anna');
  expect(draftOf('group').displayText).toBe('');
});
