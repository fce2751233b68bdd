// How the messages begin that pages send to the app on their own. The rest is what they tell.

/** The content's height. */
export const HEIGHT_MESSAGE_PREFIX = "__APP_WEBVIEW_HEIGHT__:";
/** A link to a screen of the app, as it is written in the page. */
export const H5_ROUTE_MESSAGE_PREFIX = "__APP_H5_ROUTE__:";
/** An address of the web. */
export const WEBVIEW_EXTERNAL_LINK_MESSAGE_PREFIX = "__APP_EXTERNAL_LINK__:";

/** Tells a page in a frame to run a script. Texts are the messages that screens send. */
export interface FrameOrder {
  run: string;
}
