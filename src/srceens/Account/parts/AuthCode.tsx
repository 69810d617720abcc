import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { StyleSheet, Text } from 'react-native';

import { Toast } from '@/components/Toast/Toast';
import { color, text } from '@/components/theme';
import { postMessageSendSmsWithNoCode } from '@/services/am/message';

import { CodeField } from './CodeField';
import { StepOverlay } from './StepPage';
import { FieldMessage } from './TextField';

type Target = { phone: string; areaCode: string };

export type AuthCodeHandle = {
  /** Sends a code to the phone and asks for it. */
  show: (target: Target) => void;
  hide: () => void;
  /** Says under the code what is wrong with it. */
  showError: (text: string) => void;
};

type Props = {
  ref: Ref<AuthCodeHandle>;
  /** Gets every six digits that are typed, with the ticket of the last SMS. */
  onOk: (code: string, sessionId: string) => unknown;
};

/** The step in which somebody proves a phone number with the code of an SMS. */
export function AuthCode({ ref, onOk }: Props) {
  const [target, setTarget] = useState<Target | null>(null);
  const [code, setCode] = useState('');
  const [error, setError] = useState('');
  const [hasFailed, setFailed] = useState(false);
  const ticket = useRef('');
  const lastSending = useRef(0);
  const lastSent = useRef(0);

  const send = async ({ phone, areaCode }: Target) => {
    lastSending.current += 1;
    const sending = lastSending.current;
    setCode('');
    setError('');
    setFailed(false);
    const call = postMessageSendSmsWithNoCode({ phone, phoneAreaCode: areaCode });
    const reply = await call.catch(() => null);
    if (reply?.code === 200) {
      // Of two sendings under way the later one counts, whichever is answered first.
      if (sending < lastSent.current) return;
      lastSent.current = sending;
      ticket.current = reply.data ?? '';
      Toast.success('验证码已发送');
    } else if (sending === lastSending.current) {
      setFailed(true);
      setError(reply?.message || '验证码发送失败');
    }
  };

  const show = (next: Target) => {
    setTarget(next);
    send(next);
  };
  const hide = () => setTarget(null);
  useImperativeHandle(ref, () => ({ show, hide, showError: setError }));

  if (!target) return null;
  const number = maskPhone(target.phone);
  return (
    <StepOverlay
      title="请输入验证码"
      note={hasFailed ? number : `已向${number}发送了验证码`}
      onBack={hide}
    >
      <CodeField
        value={code}
        onChange={(text) => {
          setError('');
          setCode(text);
        }}
        onComplete={(text) => onOk(text, ticket.current)}
      />
      <FieldMessage>{error}</FieldMessage>
      <Resend onPress={() => send(target)} />
    </StepOverlay>
  );
}

function maskPhone(phone: string): string {
  return `${phone.slice(0, 3)}****${phone.slice(7)}`;
}

const waitTime = 60_000;

/** Offers another SMS, and after each one only a minute later. */
function Resend({ onPress }: { onPress: () => void }) {
  const [left, setLeft] = useState(0);
  const isWaiting = left > 0;
  useEffect(() => {
    if (!isWaiting) return;
    // By the clock: the app may sleep while its user reads the SMS.
    const end = Date.now() + waitTime;
    const timer = setInterval(() => setLeft(Math.max(end - Date.now(), 0)), 500);
    return () => clearInterval(timer);
  }, [isWaiting]);

  if (isWaiting) return <Text style={styles.line}>{Math.round(left / 1000)}s 后重新获取</Text>;
  return (
    <Text
      role="button"
      onPress={() => {
        setLeft(waitTime);
        onPress();
      }}
      style={[styles.line, styles.link]}
    >
      重新发送
    </Text>
  );
}

const styles = StyleSheet.create({
  line: { ...text.muted, alignSelf: 'flex-start', paddingVertical: 12 },
  link: { color: color.primary },
});
