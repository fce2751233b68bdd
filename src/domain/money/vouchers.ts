export const PAYMENT_VOUCHER_MAX_COUNT = 3;

/** The addresses of vouchers as the deposit requests carry them. */
export const serializePaymentVouchers = (vouchers: readonly string[]): string =>
  vouchers.filter(Boolean).slice(0, PAYMENT_VOUCHER_MAX_COUNT).join(",");
