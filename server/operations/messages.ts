/*
 * Answers requests about a member's messages and unread chats, all from the Messages part of the
 * world. Each call passes the member along, and changes name their messages by id, taken from a
 * parameter for one and from the request body for several. Requests for friends get an empty page.
 */
import { type Operations, page, text } from "../call";
import { Messages } from "../world/messages";

/**
 * A body that is not a list counts as an empty one, so the call goes through and names no message.
 */
const listed = (body: unknown): string[] => (Array.isArray(body) ? body.map(text) : []);

export const messageOperations: Operations = {
  "websiteMessage/getNoReadMsgCount": ({ world, member }) => {
    const unread = world
      .part(Messages)
      .of(member)
      .filter(({ isRead }) => isRead === 0);
    // One unread message that pops up is enough to set isPop. Three unread ones, one of them with
    // isPop 1, give a count of 3 and an isPop of 1.
    return { count: unread.length, isPop: unread.some(({ isPop }) => isPop === 1) ? 1 : 0 };
  },
  "websiteMessage/getNoReadAndIsPopMsg": ({ world, member }) => ({
    list: world
      .part(Messages)
      .of(member)
      .filter(({ isRead, isPop }) => isRead === 0 && isPop === 1),
  }),
  "websiteMessage/getReceiveMessage": ({ world, member, params }) =>
    page(world.part(Messages).of(member), params),
  "websiteMessage/readById": ({ world, member, params }) =>
    world.part(Messages).markRead(member, [text(params.messageId)]),
  "websiteMessage/readByIds": ({ world, member, body }) =>
    world.part(Messages).markRead(member, listed(body)),
  "websiteMessage/delByIds": ({ world, member, body }) =>
    world.part(Messages).remove(member, listed(body)),

  // The chat service. Nobody asks to be a friend.
  "wxChat/notReadCount": ({ world, member }) =>
    (world.part(Messages).unreadChats.get(member) ?? []).map((notreadcount) => ({ notreadcount })),
  "wxP2PChat/queryPageFriendApplyLog": ({ params }) => page([], params),
};
