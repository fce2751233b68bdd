/**
 * Addresses of other sites that the wallet screens lead to. They belong to the operator: an entry
 * without an address is not shown.
 */

/** Guides of outside wallets, by the wallet's `name`. */
export const walletGuides: Readonly<Partial<Record<string, string>>> = {};
