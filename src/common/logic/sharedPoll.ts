import { poll } from "./poll";

export interface PollHold<Question, Answer> {
  /** Asks at once and keeps asking. Called again, it asks at once with the new question. */
  start(question: Question): Promise<Answer>;
  /** Ends this hold, also before its first answer. A second call does nothing. */
  release(): void;
}

export interface SharedPoll<Question, Answer> {
  /** One hold for each screen that wants the poll to run. */
  hold(): PollHold<Question, Answer>;
}

/**
 * A repeated request that runs while at least one holder wants it. The answer to an older question
 * never replaces that of a newer one. A failed request rejects for whoever started it; the next
 * turn tries again.
 */
export function sharedPoll<Answer, Question = void>(options: {
  interval: number;
  ask: (question: Question) => Promise<Answer>;
  /** Gets every answer that is still the newest. */
  onAnswer?: (answer: Answer) => void;
}): SharedPoll<Question, Answer> {
  const { interval, ask, onAnswer } = options;
  /** What each holder asks; the one who started last decides what the next turn asks. */
  const held = new Map<object, Question>();
  let stop: (() => void) | undefined;
  let asked = 0;
  let answered = 0;

  const fetch = async (question: Question): Promise<Answer> => {
    const turn = ++asked;
    const answer = await ask(question);
    if (turn > answered) {
      answered = turn;
      onAnswer?.(answer);
    }
    return answer;
  };

  const turn = () => {
    const questions = [...held.values()];
    fetch(questions[questions.length - 1] as Question).catch(() => undefined);
  };

  const stopWhenUnwanted = () => {
    if (held.size > 0) return;
    stop?.();
    stop = undefined;
  };

  return {
    hold() {
      const holder = {};
      return {
        start(question) {
          held.delete(holder);
          held.set(holder, question);
          stop?.();
          stop = poll(turn, interval);
          return fetch(question);
        },
        release() {
          held.delete(holder);
          stopWhenUnwanted();
        },
      };
    },
  };
}
