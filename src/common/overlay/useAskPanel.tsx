import { type ReactNode, useEffect, useState } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { askOverlay } from "./ask";
import { SlidingPanel } from "./PullPanel";

type Answers<Answer> = (given?: Answer) => void;

/**
 * `askOverlay` in a panel at the lower edge, for a screen: it answers once the panel has slid out of
 * sight, and closes with the screen; also when `terms` change, under which the member was asked.
 *
 *     const ask = useAskPanel();
 *     const password = await ask<string>((answer) => <Keypad onSuccess={answer} />);
 */
export function useAskPanel(terms?: string | number) {
  const [open] = useState(() => new Set<() => void>());
  // biome-ignore lint/correctness/useExhaustiveDependencies: other terms close what was asked before
  useEffect(
    () => () => {
      for (const close of open) close();
    },
    [open, terms],
  );
  return <Answer,>(
    draw: (answer: Answers<Answer>) => ReactNode,
    containerStyle?: StyleProp<ViewStyle>,
  ): Promise<Answer | undefined> => {
    let close = () => {};
    return askOverlay<Answer>((answer) => {
      close = () => answer();
      open.add(close);
      return <AskingPanel draw={draw} containerStyle={containerStyle} onClosed={answer} />;
    }).finally(() => open.delete(close));
  };
}

function AskingPanel<Answer>({
  draw,
  containerStyle,
  onClosed,
}: {
  draw: (answer: Answers<Answer>) => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  onClosed: Answers<Answer>;
}) {
  const [end, setEnd] = useState<{ given?: Answer }>();
  // The first answer counts.
  const answer = (given?: Answer) => setEnd((before) => before ?? { given });
  return (
    <SlidingPanel
      open={end === undefined}
      containerStyle={containerStyle}
      onTouchOutside={() => answer()}
      onClosed={() => onClosed(end?.given)}
    >
      {draw(answer)}
    </SlidingPanel>
  );
}
