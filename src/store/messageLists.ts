import { uniqBy } from 'es-toolkit/array/uniqBy';

import type { InstantMessage } from '@/services/messagecenter/instantMessage';
import type { MessageSession } from '@/services/messagecenter/messageSession';
import { asList } from '@/utils/asList';
import type { NoData } from '@/utils/request';
import { asText } from '@/utils/text';

/** A conversation with its new messages. */
export type Pulled = MessageSession & { messages: InstantMessage[] };
type History = Record<string, InstantMessage[] | undefined>;

type List<Item> = Item[] | NoData | null | undefined;

/** Without somebody to talk to, a conversation can neither be shown nor opened. */
export const readSessions = <Session extends MessageSession>(reply: List<Session>): Session[] =>
  asList(reply).flatMap((session) =>
    session?.object?.id
      ? {
          ...session,
          object: { ...session.object, displayName: asText(session.object.displayName) },
          latestMessageTimeLabel: asText(session.latestMessageTimeLabel),
          unReadCount: Number(session.unReadCount) || 0,
        }
      : [],
  );

type PulledReply = MessageSession & { messages?: InstantMessage[] | null };

export const readPulled = (reply: List<PulledReply>): Pulled[] =>
  readSessions(reply).map((session) => ({ ...session, messages: readMessages(session.messages) }));

export const readMessages = (reply: List<InstantMessage | null>): InstantMessage[] =>
  asList<Partial<InstantMessage> | null>(reply).flatMap((message) => {
    if (!message?.id) return [];
    const { id, content, sender, status, extraData } = message;
    return {
      id,
      content: { ...content, detail: asText(content?.detail), title: asText(content?.title) },
      sender: {
        id: sender?.id ?? '',
        displayName: asText(sender?.displayName),
        avatar: sender?.avatar,
        isMySelf: sender?.isMySelf ?? false,
      },
      status: {
        sendTime: asText(status?.sendTime),
        sendTimeLabel: asText(status?.sendTimeLabel),
      },
      extraData,
    };
  });

export const sessionId = ({ object }: MessageSession) => object.id;

/** For conversations; one without a time counts as the oldest. */
export function newestFirst(a: MessageSession, b: MessageSession): number {
  return time(b.latestMessageTime) - time(a.latestMessageTime);
}

const time = (text: string) => Date.parse(text) || 0;

/** What was pulled replaces what was held of the same conversation; its unread messages add up. */
export function addPulledSessions(held: MessageSession[], pulled: Pulled[]): MessageSession[] {
  const unread = new Map(held.map((session) => [sessionId(session), session.unReadCount ?? 0]));
  const counted = pulled.map(({ messages: _messages, ...session }) => ({
    ...session,
    unReadCount: (session.unReadCount ?? 0) + (unread.get(sessionId(session)) ?? 0),
  }));
  return sameOr(held, uniqBy([...counted, ...held], sessionId).sort(newestFirst));
}

export function markAsRead(held: MessageSession[], objectId: string): MessageSession[] {
  return sameOr(
    held,
    held.map((session) =>
      sessionId(session) === objectId && session.unReadCount
        ? { ...session, unReadCount: 0 }
        : session,
    ),
  );
}

/** Most pulls change nothing, and then nothing is drawn again. */
function sameOr<Item>(held: Item[], changed: Item[]): Item[] {
  const isSame = held.length === changed.length && held.every((item, i) => item === changed[i]);
  return isSame ? held : changed;
}

/** New messages go to the end of their conversation, a changed one takes its own place again. */
export function addPulledMessages(history: History, pulled: Pulled[]): History {
  const result = { ...history };
  for (const { object, messages } of pulled) {
    const fresh = new Map(
      [...messages]
        .sort((a, b) => time(a.status.sendTime) - time(b.status.sendTime))
        .map((message) => [message.id, message]),
    );
    const held = (result[object.id] ?? []).map((message) => {
      const changed = fresh.get(message.id) ?? message;
      fresh.delete(message.id);
      return changed;
    });
    result[object.id] = [...held, ...fresh.values()];
  }
  return result;
}

/** The pulled conversations, each with only those messages that aren't held yet. */
export const withoutHeld = (pulled: Pulled[], history: History): Pulled[] =>
  pulled.map((session) => {
    const held = new Set(history[sessionId(session)]?.map(({ id }) => id));
    return { ...session, messages: session.messages.filter(({ id }) => !held.has(id)) };
  });

export function dropMessage(
  history: History,
  { objectId, localId }: { objectId: string; localId?: string },
): History {
  const held = history[objectId] ?? [];
  return { ...history, [objectId]: held.filter(({ id }) => id !== localId) };
}

/** The platform's copy of a sent message takes the place of the local one. */
export function putSentMessage(
  held: InstantMessage[],
  sent: InstantMessage,
  localId: string | undefined,
): InstantMessage[] {
  const place = held.some(({ id }) => id === localId) ? localId : sent.id;
  if (!held.some(({ id }) => id === place)) return [...held, sent];
  // A pull may have brought it before the reply: then it stands here twice.
  return uniqBy(
    held.map((message) => (message.id === place ? sent : message)),
    ({ id }) => id,
  );
}
