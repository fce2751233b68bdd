/** A deep copy of plain data. The phone's script engine has no `structuredClone`. */
export const copyOf = <T>(data: T): T => JSON.parse(JSON.stringify(data)) as T;
