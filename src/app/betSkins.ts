/** Lottery-hall templates with bet screens of their own: a list without screens, for tests to read. */
export const betSkins = ["qusaro", "losafa", "nilosi", "balove", "veloqu"] as const;
