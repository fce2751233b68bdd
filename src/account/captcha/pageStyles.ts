const spinning = "@keyframes turn { to { transform: rotate(360deg) } }";

const icon = (path: string, colour: string, width = 2) =>
  `url("data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"><path d="${path}"/></svg>`,
  )}")`;

const refresh = icon("M19.5 12a7.5 7.5 0 1 1-2.3-5.4M19.5 3.5v4h-4", "#7b8494");
const close = icon("M6 6l12 12M18 6L6 18", "#7b8494");
const arrow = icon("M5 12h14M13 6l6 6-6 6", "#fff", 2.4);

/** Of the card, both ways. */
export const CARD_SIZE = 318;

/** The card: title, picture of at most 300 × 180, what the member operates, two buttons. */
export const cardStyles = `
html, body { width: 100%; height: 100%; margin: 0; padding: 0; overflow: hidden }
body { display: flex; align-items: center; justify-content: center; background: transparent }
#captcha-box { display: flex; width: 100%; justify-content: center; overflow: hidden }
* { box-sizing: border-box; -webkit-tap-highlight-color: transparent; user-select: none;
  -webkit-user-select: none }
[hidden] { display: none !important }
.card { position: relative; flex-shrink: 0; width: ${CARD_SIZE}px; height: ${CARD_SIZE}px; margin: auto;
  overflow: hidden; border-radius: 12px; background: #fff; color: #2b3240;
  font: 16px/1.2 system-ui, "PingFang SC", "Noto Sans CJK SC", sans-serif }
.stage { position: absolute; top: 0; right: 9px; left: 9px; transition: transform .5s ease-in, opacity .5s }
.stage.leaving { transform: translateX(110%); opacity: 0; pointer-events: none }
.title { display: flex; height: 44px; align-items: center; white-space: nowrap }
.title img { height: 34px; margin: 0 5px }
.room { display: flex; height: 180px; align-items: center; justify-content: center }
.picture { position: relative; overflow: hidden; border-radius: 6px; touch-action: none }
.picture.round { border-radius: 50% }
.picture canvas { display: block }
.piece { position: absolute; top: 0; left: 0; pointer-events: none; will-change: transform }
.piece img { position: absolute; top: 0; width: 100%; height: 100% }
.cover { position: absolute; top: 0; right: 0; bottom: 0; left: 0; border-left: 2px solid #fff;
  background: repeating-linear-gradient(135deg, #b9c1ce, #b9c1ce 8px, #c5ccd7 8px, #c5ccd7 16px) }
.notice { padding: 0 20px; color: #6b7485; line-height: 1.6; text-align: center }
.mark { position: absolute; width: 26px; height: 26px; margin: -13px; border: 2px solid #fff;
  border-radius: 50%; background: #2f6fed; color: #fff; font-size: 14px; font-weight: 600;
  line-height: 22px; text-align: center; pointer-events: none; box-shadow: 0 1px 4px #0006 }
.slider, .confirm, .steps { position: relative; height: 44px; margin-top: 9px; border-radius: 8px }
.slider { background: #edf0f5 }
.trail { position: absolute; top: 0; bottom: 0; left: 0; border-radius: 8px; background: #cfdefc }
.button { position: absolute; top: 0; bottom: 0; left: 0; border-radius: 8px; touch-action: none;
  background: #2f6fed ${arrow} center / 24px no-repeat; box-shadow: 0 1px 5px #2f6fed80 }
.confirm { background: #b9c8e8; color: #fff; line-height: 44px; text-align: center }
.confirm.ready { background: #2f6fed }
.steps { display: flex; align-items: center; justify-content: center }
.step { width: 12px; height: 12px; margin: 0 7px; border-radius: 50%; background: #d8dde6 }
.step.done { background: #2f6fed }
.result { position: absolute; z-index: 1; top: 192px; right: 9px; left: 9px; height: 32px;
  border-radius: 0 0 6px 6px; color: #fff; font-size: 14px; line-height: 32px; text-align: center;
  opacity: 0; transform: translateY(6px); transition: opacity .15s, transform .15s;
  pointer-events: none }
.result.right, .result.wrong { opacity: 1; transform: none }
.result.right { background: #1d9a5b }
.result.wrong { background: #d9413d }
.spinner { position: absolute; top: 118px; left: 143px; width: 32px; height: 32px;
  border: 3px solid #dfe4ec; border-top-color: #2f6fed; border-radius: 50%;
  animation: turn .8s linear infinite }
${spinning}
.foot { position: absolute; right: 4px; bottom: 0; display: flex }
.foot button { width: 44px; height: 40px; padding: 0; border: 0 }
.refresh { background: ${refresh} center / 22px no-repeat }
.close { background: ${close} center / 22px no-repeat }
`;

/** A spinner until the outside service shows its captcha. */
export const serviceStyles = `
html, body { height: 100%; margin: 0; overflow: hidden; background: transparent }
.waiting { position: fixed; top: 50%; left: 50%; width: 40px; height: 40px; margin: -20px;
  box-sizing: border-box; border: 3px solid transparent; border-top-color: #999;
  border-right-color: #999; border-radius: 50%; animation: turn .6s linear infinite }
${spinning}
`;
