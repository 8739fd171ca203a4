export type PaginationItem = number | '...';

const range = (from: number, to: number) =>
  Array.from({ length: Math.max(0, to - from + 1) }, (_, index) => from + index);

/** Returns the first, last and active page with its neighbours, and "..." for gaps. From 7 pages on it has 7 items. */
export function generatePaginationItems({ page = 1, count = 1 }): PaginationItem[] {
  const from = Math.max(Math.min(page - 1, count - 4), 3);
  const to = Math.min(Math.max(page + 1, 5), count >= 2 ? count - 2 : count - 1);
  return [
    ...range(1, Math.min(1, count)),
    ...(from > 3 ? (['...'] as const) : count > 3 ? [2] : []),
    ...range(from, to),
    ...(to < count - 2 ? (['...'] as const) : count > 2 ? [count - 1] : []),
    ...range(Math.max(count, 2), count),
  ];
}
