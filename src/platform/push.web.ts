/** A page gets no notices while it is closed, and has no count on its icon. */
export const initPush = async (): Promise<void> => {};
export const setBadge = async (_count: number): Promise<void> => {};
export const setPushAlias = async (_alias: string, _sequence?: number): Promise<void> => {};
