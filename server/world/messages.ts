import type { Member } from "./members";
import { wallClock } from "./periods";
import type { World } from "./world";

export interface Message {
  messageId: number;
  messageTitle: string;
  /** HTML, as the back office's editor writes it. */
  content: string;
  creationTime: string;
  isRead: 0 | 1;
  /** Shown in a popup until it is read. */
  isPop: 0 | 1;
}

/** The letters that the site sends to its members. */
export class Messages {
  private readonly boxes = new Map<number, Message[]>();
  private nextId = 1;
  /** How many messages wait in each chat. */
  readonly unreadChats = new Map<Member, number[]>();

  constructor(private readonly world: World) {}

  /** A member's letters, newest first. A new box holds a welcome and a hint. */
  of(member: Member): Message[] {
    let box = this.boxes.get(member.memberId);
    if (!box) {
      box = [];
      this.boxes.set(member.memberId, box);
      this.send(member, {
        messageTitle: "欢迎使用",
        content: "<p>欢迎加入。充值、提现与投注记录都可以在“我的”页面中查看。</p>",
      });
      this.send(member, {
        messageTitle: "账户安全提醒",
        content:
          "<p>请不要把登录密码和交易密码告诉任何人。</p><p>客服不会向您索取密码或验证码。</p>",
      });
    }
    return box;
  }

  send(member: Member, letter: { messageTitle: string; content: string; isPop?: 0 | 1 }): void {
    this.of(member).unshift({
      isPop: 0,
      ...letter,
      messageId: this.nextId++,
      creationTime: wallClock(this.world.now()),
      isRead: 0,
    });
  }

  markRead(member: Member, ids: string[]): void {
    for (const message of this.of(member)) {
      if (ids.includes(String(message.messageId))) message.isRead = 1;
    }
  }

  remove(member: Member, ids: string[]): void {
    const kept = this.of(member).filter(({ messageId }) => !ids.includes(String(messageId)));
    this.boxes.set(member.memberId, kept);
  }
}
