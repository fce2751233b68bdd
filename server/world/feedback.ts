import type { Member } from "./members";
import { wallClock } from "./periods";
import type { World } from "./world";

interface Entry {
  adminFeedbackId: number;
  content: string;
  creationTime: string;
  /** 1 from the member, 2 from the staff. */
  feedbackType: 1 | 2;
}

/** What a member wrote to the staff, and all that followed. */
interface Thread extends Entry {
  memberId: number;
  title: string;
  questionType: string;
  entries: Entry[];
}

export class Feedback {
  private threads: Thread[] = [];
  private nextId = 1;

  constructor(private readonly world: World) {}

  private entry(content: string, feedbackType: Entry["feedbackType"]): Entry {
    const creationTime = wallClock(this.world.now());
    return { adminFeedbackId: this.nextId++, content, creationTime, feedbackType };
  }

  open(member: Member, { title, content, questionType }: Record<string, string>): void {
    this.threads.unshift({
      ...this.entry(content ?? "", 1),
      memberId: member.memberId,
      title: title ?? "",
      questionType: questionType ?? "",
      entries: [],
    });
  }

  /** A member's threads, newest first. */
  of({ memberId }: Member): Thread[] {
    return this.threads.filter((thread) => thread.memberId === memberId);
  }

  find(member: Member, id: string): Thread | undefined {
    return this.of(member).find(({ adminFeedbackId }) => String(adminFeedbackId) === id);
  }

  followUp(thread: Thread, content: string): void {
    thread.entries.push(this.entry(content, 1));
  }

  /** The staff answers the member's newest thread. */
  answer(member: Member, content: string): void {
    const [newest] = this.of(member);
    if (!newest) throw new Error(`${member.memberAccount} has written nothing`);
    newest.entries.push(this.entry(content, 2));
  }

  /** The staff answers every thread in which the member has written last. */
  answerAll(content: string): void {
    for (const thread of this.threads) {
      const last = thread.entries.at(-1) ?? thread;
      if (last.feedbackType === 1) thread.entries.push(this.entry(content, 2));
    }
  }

  remove(thread: Thread): void {
    this.threads = this.threads.filter((other) => other !== thread);
  }
}
