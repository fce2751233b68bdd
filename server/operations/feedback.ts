/*
 * Answers a member's requests about feedback threads by handing them to the Feedback part of the
 * world. Requests that name a thread go through one lookup, which takes the member together with
 * the id and refuses when nothing comes back. New titles and texts pass a length check before they
 * are stored.
 */
import { type Call, type Operations, page, Refusal, text } from "../call";
import { Feedback } from "../world/feedback";

const found = ({ world, member }: Call, id: unknown) => {
  const thread = world.part(Feedback).find(member, text(id));
  if (!thread) throw new Refusal(50404, "反馈不存在");
  return thread;
};

const written = (value: unknown, name: string): string => {
  // Trimming serves the test for emptiness alone. The words go back as typed, so outer blanks
  // count towards the 300.
  const words = text(value);
  if (!words.trim()) throw new Refusal(50401, `${name}不能为空`);
  if (words.length > 300) throw new Refusal(50402, `${name}过长`);
  return words;
};

export const feedbackOperations: Operations = {
  /** The threads of some days, or with `rootFeedbackId` what followed in one of them. */
  "adminfeedback/queryPage": (call) => {
    const { world, member, params } = call;
    const { rootFeedbackId, startDate, endDate } = params;
    if (rootFeedbackId !== undefined) return page(found(call, rootFeedbackId).entries, params);
    // Times are compared as texts, so without an end "9" serves as the upper bound: it sorts after
    // every text that starts with a smaller digit.
    const [first, last] = [text(startDate), text(endDate) || "9"];
    const threads = world
      .part(Feedback)
      .of(member)
      .filter(({ creationTime }) => creationTime >= first && creationTime <= last)
      .map(({ memberId: _own, entries: _later, ...thread }) => thread);
    return page(threads, params);
  },
  "adminfeedback/feedback": ({ world, member, params }) =>
    world.part(Feedback).open(member, {
      title: written(params.title, "标题"),
      content: written(params.content, "内容"),
      questionType: text(params.feedbackType),
    }),
  "adminfeedback/reply": (call) => {
    const thread = found(call, call.params.rootFeedbackId);
    // This stands before the content is checked, so an unanswered thread is refused whatever was
    // written.
    if (thread.entries.length === 0) throw new Refusal(50403, "客服尚未回复，请耐心等待");
    call.world.part(Feedback).followUp(thread, written(call.params.content, "内容"));
  },
  "adminfeedback/deleteById": (call) =>
    call.world.part(Feedback).remove(found(call, call.params.adminFeedbackId)),
};
