/**
 * Which pages to ask for, so that the next page of a list leaves nobody out: everyone who has left
 * the list since it was begun has moved the others towards its start.
 */
export function pagesToAsk(page: number, pageSize: number, gone: number): number[] {
  const first = Math.max(1, page - Math.ceil(gone / pageSize));
  return Array.from({ length: page - first + 1 }, (_, place) => first + place);
}
