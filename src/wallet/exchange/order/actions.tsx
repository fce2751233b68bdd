import type { ReactNode } from "react";
import { quietText } from "@/common/ui/colours";
import { Text } from "@/common/ui/Text";
import {
  ApiAcceptRgd,
  ApiwrgdwithdrawalrecordAlreadyPaymented,
  ApiwrgdwithdrawalrecordCancelAlreadyPaymented,
  ApiwrgdwithdrawalrecordCancelGuadan,
  ApiwrgdwithdrawalrecordCancelRgd,
  ApiwrgdwithdrawalrecordPaymentConfiredSuc,
  type Num,
} from "@/net/catalogue";
import type { Answer } from "@/net/types";

/** What follows an answer. "refresh" asks for the order behind what is shown, "reload" openly. */
export interface Outcome {
  next: "close" | "reload" | "refresh" | "askAgain" | "stay";
  toast?: string;
}

/** A button of an order page. */
export interface Action {
  title: string;
  /** Stands back beside the way on. */
  isRetreat?: boolean;
  /** Its question depends on how far the order has come, which is loaded before it. */
  looksFirst?: boolean;
  question?: (
    status: string,
    hasVouchers: boolean,
  ) => {
    title: string;
    text: ReactNode;
    confirmText: string;
    cancelText: string;
  };
  /** Gives a new order time to be published before it is withdrawn. */
  waits?: boolean;
  send: (order: { wgdId: Num }) => Promise<Answer>;
  /** By the code of the answer. The client has told why, where it is a refusal. */
  outcomes: Partial<Record<number, Outcome>>;
  otherwise: Outcome;
}

const red = { color: "#e02020" };
const grey = { color: quietText };

const stay: Outcome = { next: "stay" };
const reload: Outcome = { next: "reload" };
/** The order is no longer what the page shows. */
const hasChanged = { 500000: reload };

export const cancelPurchase: Action = {
  title: "取消订单",
  isRetreat: true,
  looksFirst: true,
  question: (status, hasVouchers) => ({
    title: "确认提示",
    text:
      status === "12" || hasVouchers ? (
        <>
          <Text style={red}>{"已支付成功，请勿取消订单！\n取消订单后，请勿再次付款！\n"}</Text>
          <Text style={grey}>操作失误引起的损失，由您自行承担！</Text>
        </>
      ) : (
        <Text style={red}>请确认是否取消这笔订单！</Text>
      ),
    confirmText: "确认",
    cancelText: "取消",
  }),
  send: ({ wgdId }) => ApiwrgdwithdrawalrecordCancelRgd({ wgdId }),
  outcomes: { ...hasChanged, 12200: { next: "close" } },
  otherwise: stay,
};

export const declarePaid: Action = {
  title: "我已打款,通知卖家",
  question: () => ({
    title: "提示",
    text: "请确认是否已打款！",
    confirmText: "确认",
    cancelText: "取消",
  }),
  send: ({ wgdId }) => ApiwrgdwithdrawalrecordAlreadyPaymented({ wgdId }),
  outcomes: {
    ...hasChanged,
    12200: { next: "refresh", toast: "已通知卖家确认您的订单,请耐心等待" },
  },
  otherwise: { next: "askAgain" },
};

export const takeBackPaid: Action = {
  title: "取消确认打款",
  isRetreat: true,
  send: ({ wgdId }) => ApiwrgdwithdrawalrecordCancelAlreadyPaymented({ wgdId }),
  outcomes: { ...hasChanged, 12200: { next: "refresh" } },
  otherwise: stay,
};

export const cancelSale: Action = {
  title: "取消挂单",
  isRetreat: true,
  question: () => ({
    title: "提示",
    text: "请确认是否取消这笔订单",
    confirmText: "确认取消",
    cancelText: "不取消",
  }),
  waits: true,
  send: ({ wgdId }) => ApiwrgdwithdrawalrecordCancelGuadan({ wgdId }),
  outcomes: { 12200: { next: "reload", toast: "取消成功" } },
  otherwise: reload,
};

export const acceptPurchase: Action = {
  title: "接受买单",
  question: () => ({
    title: "提示",
    text: "确认接受买单？",
    confirmText: "确认",
    cancelText: "取消",
  }),
  send: ({ wgdId }) => ApiAcceptRgd({ wgdId }),
  outcomes: {},
  otherwise: reload,
};

export const confirmReceipt: Action = {
  title: "确认收款",
  question: () => ({
    title: "提示",
    text: "请确认是否已收到款",
    confirmText: "已收款",
    cancelText: "未收款",
  }),
  send: ({ wgdId }) => ApiwrgdwithdrawalrecordPaymentConfiredSuc({ wgdId }),
  outcomes: {},
  otherwise: reload,
};
