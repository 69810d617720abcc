import type {
  getInstantMessageHistory,
  getInstantMessageopenAPInew,
  InstantMessage,
  postInstantMessageSend,
} from '@/services/messagecenter/instantMessage';
import type { MessageSession } from '@/services/messagecenter/messageSession';

import { answerTo } from '../data/answers';
import { conversations, type Conversation, type Message } from '../data/messages';
import { people, type User } from '../data/people';
import { at, now } from '../data/sample';
import { refuse, type Call, type Feature, type Reply, type Sent } from '../platform';

/** Conversations between the people of a tenant, and what the platform itself tells them. */
export const messages: Feature = ({ data }) => {
  const conversationsOf = (user: User) =>
    data(conversations).filter(({ memberIds }) => memberIds.includes(user.id));
  const find = (user: User, objectId: string) =>
    conversationsOf(user).find(({ id }) => id === objectId) ?? refuse(404, '会话不存在');
  const personOf = (userId: string | undefined) => data(people).find(({ id }) => id === userId);

  function toMessage(message: Message, { name, avatar }: Conversation, user: User): InstantMessage {
    const sender = personOf(message.senderId);
    return {
      id: String(message.number),
      content: { detail: message.detail, title: message.title },
      sender: {
        id: sender?.id ?? 'platform',
        displayName: sender?.nickName ?? name ?? '',
        avatar: sender?.headImgUrl ?? avatar,
        isMySelf: sender === user,
      },
      status: { sendTime: message.sentAt, sendTimeLabel: label(message.sentAt) },
      extraData: message.extraData,
    };
  }

  function toSession(
    { id, type, name, avatar, extraProperties, memberIds, read, messages }: Conversation,
    user: User,
    latest = messages.at(-1),
  ): MessageSession {
    const other = name ? undefined : personOf(memberIds.find((memberId) => memberId !== user.id));
    return {
      object: {
        id,
        type,
        displayName: name ?? other?.nickName ?? '',
        avatar: avatar ?? other?.headImgUrl,
        extraProperties,
      },
      latestMessageTime: latest?.sentAt ?? '',
      latestMessageTimeLabel: latest ? label(latest.sentAt) : '',
      latestMessageTitle: latest?.detail || latest?.title,
      unReadCount: messages.filter(
        ({ number, senderId }) => number > (read[user.id] ?? 0) && senderId !== user.id,
      ).length,
    };
  }

  const newestFirst = (a: MessageSession, b: MessageSession) =>
    b.latestMessageTime.localeCompare(a.latestMessageTime);
  const lastNumber = () =>
    Math.max(...data(conversations).map(({ messages }) => messages.at(-1)?.number ?? 0));

  return {
    'GET /api/messagecenter/message-session': ({ user }) =>
      conversationsOf(user)
        .map((conversation) => toSession(conversation, user))
        .sort(newestFirst),
    'GET /api/messagecenter/instant-message/history': ({
      user,
      query: { objectId, count, previousMessageId },
    }): Reply<typeof getInstantMessageHistory> => {
      const conversation = find(user, objectId);
      const before = Number(previousMessageId ?? Infinity);
      const older = conversation.messages.filter(({ number }) => number < before);
      return {
        messages: older
          .slice(-Number(count))
          .reverse()
          .map((message) => toMessage(message, conversation, user)),
        hasNextData: older.length > Number(count),
      };
    },
    // The first pull of the app brings no messages: they came with the list of conversations. It only tells from
    // where the next pull goes on.
    'GET /api/messagecenter/instant-message/new': ({
      user,
      query: { lastMessage },
    }): Reply<typeof getInstantMessageopenAPInew> => {
      const since = lastMessage ? Number(lastMessage) : Infinity;
      const messageSessions = conversationsOf(user).flatMap((conversation) => {
        const fresh = conversation.messages.filter(({ number }) => number > since);
        if (fresh.length === 0) return [];
        return {
          ...toSession(conversation, user),
          unReadCount: fresh.filter(({ senderId }) => senderId !== user.id).length,
          messages: fresh.map((message) => toMessage(message, conversation, user)),
        };
      });
      return { lastMessageId: String(lastNumber()), messageSessions };
    },
    'GET /api/messagecenter/instant-message/instruct-messages': ({ user }) =>
      conversationsOf(user)
        .flatMap((conversation) =>
          conversation.messages
            .filter(({ mentions }) => mentions.includes(user.id))
            .map((message) => toSession(conversation, user, message)),
        )
        .sort((a, b) => newestFirst(b, a)),
    'POST /api/messagecenter/instant-message/send': ({
      user,
      body: { receiver, content, instructObjects },
    }: Call<Sent<typeof postInstantMessageSend>>): InstantMessage => {
      const conversation = find(user, receiver.id);
      const say = (senderId: string, detail: string, mentions: string[] = []) => {
        const message = { number: lastNumber() + 1, senderId, detail, sentAt: now(), mentions };
        conversation.messages.push(message);
        return message;
      };
      const sent = say(user.id, content.detail, instructObjects);
      const others = conversation.memberIds.filter((memberId) => memberId !== user.id);
      const answering = others.find((other) => instructObjects.includes(other)) ?? others[0];
      if (answering) setTimeout(() => say(answering, answerTo(content.detail)), 1500).unref();
      return toMessage(sent, conversation, user);
    },
    'PUT /api/messagecenter/instantmessage/object/<objectId>/read': ({ user, params }) => {
      find(user, params.objectId).read[user.id] = lastNumber();
    },
    'POST /api/messagecenter/ji-guang-push/on-connected/<registrationId>': () => {},
    'POST /api/messagecenter/ji-guang-push/on-disconnected/<registrationId>': () => {},
  };
};

/** "09:30" today, "昨天 18:05", and the date before that. */
function label(time: string): string {
  const shanghai = new Date(Date.parse(time) + 8 * 3_600_000).toISOString();
  const clock = shanghai.slice(11, 16);
  if (time >= at(0)) return clock;
  return time >= at(-1) ? `昨天 ${clock}` : shanghai.slice(5, 10);
}
