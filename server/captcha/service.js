// Stands in for the outside captcha service: a slider in a window of its own. Runs in the page that
// loads it, and knows the server by its own address.
(() => {
  // Must be read while the script first runs: document.currentScript is null in later callbacks.
  const server = new URL(document.currentScript.src).origin;

  const style = `
.service { position: fixed; top: 50%; left: 50%; width: 250px; padding: 0 12px 12px; overflow: hidden;
  box-sizing: border-box; border-radius: 10px; background: #fff; transform: translate(-50%, -50%);
  color: #2b3240; font: 15px/40px system-ui, "Noto Sans CJK SC", sans-serif;
  user-select: none; -webkit-user-select: none }
.service-close { float: right; width: 40px; margin-right: -12px; color: #7b8494; font-size: 24px;
  text-align: center }
.service-picture { position: relative; height: 136px; overflow: hidden; border-radius: 5px;
  background: #e8ebf0 }
.service-picture img { position: absolute; top: 0; left: 0; height: 100% }
.service-slider { position: relative; height: 40px; margin-top: 10px; border-radius: 6px;
  background: #edf0f5; color: #7b8494; font-size: 13px; text-align: center }
.service-slider.right { background: #1d9a5b; color: #fff }
.service-slider.wrong { background: #d9413d; color: #fff }
.service-button { position: absolute; top: 0; left: 0; width: 44px; height: 40px; border-radius: 6px;
  background: #2f6fed; color: #fff; font-size: 20px; touch-action: none }`;

  const add = (parent, name, text = "") => {
    const element = document.createElement("div");
    element.className = name;
    element.textContent = text;
    parent.append(element);
    return element;
  };

  // Fetches a puzzle first and hands the page an object through onLoad only when one has come; its
  // verify() then opens the window at once. A failed first fetch goes to onError.
  window.initNECaptchaWithFallback = (config, onLoad, onError) => {
    const ask = async (path, options) => {
      const answer = await fetch(server + path, options);
      // fetch rejects only when no reply comes, so a refusal such as 403 for a wrong captcha id
      // has to be made an error here.
      if (!answer.ok) throw new Error(`HTTP status ${answer.status}`);
      return answer.json();
    };
    const fetchPuzzle = () =>
      ask(`/outside/captcha/new?captchaId=${encodeURIComponent(config.captchaId)}`);

    const open = (first) => {
      const sheet = document.createElement("style");
      sheet.textContent = style;
      document.head.append(sheet);
      const box = add(document.querySelector(config.element), "service");
      box.style.width = config.width;
      const close = add(box, "service-close", "×");
      add(box, "service-title", "请完成安全验证");
      const picture = add(box, "service-picture");
      const slider = add(box, "service-slider");
      close.onclick = () => {
        box.remove();
        config.onClose();
      };

      // Builds the pictures and a new button for one puzzle, and starts the drag from zero. It
      // runs again after each wrong answer.
      const show = ({ id, captcha }) => {
        picture.replaceChildren();
        // The second image is the piece. Both are scaled to a height of 136, which makes the
        // picture about 226 wide, the inner width of the 250 window; so a share of the slider's
        // width is the same share of the picture.
        const [, piece] = [captcha.backgroundImage, captcha.templateImage].map((source) => {
          const image = new Image();
          image.src = source;
          picture.append(image);
          return image;
        });
        slider.className = "service-slider";
        slider.textContent = "向右拖动滑块填充拼图";
        const button = add(slider, "service-button", "→");
        const width = picture.clientWidth;
        // Undefined while no drag is going on, so mere hovering moves nothing.
        let start;
        let distance = 0;
        button.onpointerdown = (event) => {
          // Keeps the events coming to the button when the pointer leaves it during the drag.
          button.setPointerCapture(event.pointerId);
          start = event.clientX;
        };
        button.onpointermove = (event) => {
          if (start === undefined) return;
          // The button is 44 wide and stops at the right edge: at 226 the furthest way is 182.
          distance = Math.max(0, Math.min(width - 44, event.clientX - start));
          button.style.transform = `translateX(${distance}px)`;
          piece.style.transform = `translateX(${distance}px)`;
        };
        button.onpointerup = async () => {
          if (start === undefined) return;
          // Cleared before the request, so that the same drag isn't sent twice.
          start = undefined;
          // A way of 113 out of 226 is sent as 0.5, which stands for 300 in the puzzle's picture.
          const body = JSON.stringify({ id, share: distance / width });
          const { validate } = await ask("/outside/captcha/check", { method: "POST", body });
          slider.className = `service-slider ${validate ? "right" : "wrong"}`;
          // Setting the text also removes the button, so nothing can be dragged until show() makes
          // a new one.
          slider.textContent = validate ? "验证成功" : "验证失败，请重试";
          if (validate) return config.onVerify(null, { validate });
          config.onVerify(new Error("Wrong place"));
          // The server forgets a captcha once it is answered, so another try needs a new puzzle;
          // the delay leaves the message readable.
          setTimeout(() => fetchPuzzle().then(show, onError), 800);
        };
      };
      show(first);
    };

    fetchPuzzle().then((first) => onLoad({ verify: () => open(first) }), onError);
  };
})();
