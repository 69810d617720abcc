import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useRef, useState } from 'react';

import { MessageInput } from '@/components/LeaveMessage/MessageInput';
import { PortalConfigProvider } from '@/components/Portal/PortalConfigProvider';
import {
  SelectItemWrapper,
  type SelectItemHandle,
} from '@/components/SelectItem/SelectItemWrapper';
import { PopUp } from '@/components/Sheet/PopUp';
import { EditDialog } from '@/srceens/Account/setting/EditDialog';

jest.mock('expo-router', () => ({ useIsFocused: () => true }));

// The field itself and not its stand-in: it orders the phone to show each text that the phone didn't report.
const ordered: string[] = [];
const part = (name: string) =>
  jest.requireActual(`react-native/Libraries/Components/TextInput/${name}`);
for (const name of ['RCTSingelineTextInputNativeComponent', 'AndroidTextInputNativeComponent']) {
  const order = (...[, , text]: unknown[]) => ordered.push(String(text));
  jest.spyOn(part(name).Commands, 'setTextAndSelection').mockImplementation(order);
}
jest
  .spyOn(jest.requireActual('react-native'), 'TextInput', 'get')
  .mockReturnValue(part('TextInput').default);

function PickList() {
  const sheet = useRef<SelectItemHandle>(null);
  useEffect(() => sheet.current?.show(), []);
  return <SelectItemWrapper ref={sheet} placeholder="输入样衣名称" listItem={() => null} />;
}

function Messages() {
  const [text, setText] = useState('');
  return (
    <PopUp visible closeModal={jest.fn()}>
      <MessageInput value={text} onChangeText={setText} onSend={jest.fn()} />
    </PopUp>
  );
}

test.each([
  { field: '输入样衣名称', sheet: <PickList /> },
  { field: '姓名', sheet: <EditDialog title="姓名" save={jest.fn()} onClose={jest.fn()} /> },
  { field: '留言', sheet: <Messages /> },
])('in a sheet, "$field" leaves alone what is being composed', async ({ field, sheet }) => {
  render(<PortalConfigProvider>{sheet}</PortalConfigProvider>);
  await act(async () => {});
  const [input] = screen.getAllByLabelText(field).slice(-1);
  ['y', 'ya', '样'].forEach((text, index) =>
    fireEvent(input, 'change', { nativeEvent: { text, eventCount: index + 1 } }),
  );
  expect(ordered.splice(0)).toEqual([]);
});
