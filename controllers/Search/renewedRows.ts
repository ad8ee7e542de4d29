import type {SearchRow} from './searchRows';

const idOf = ({display}: SearchRow) => display.id;

/**
 * The rows keep their order, because the list would scroll up with a row that a change has moved to the top of the
 * server's list. New rows follow the same row as in the server's list.
 */
export function renewedRows(shown: readonly SearchRow[], found: readonly SearchRow[]) {
  const latest = new Map(found.map(row => [idOf(row), row]));
  const rows = shown.flatMap(row => latest.get(idOf(row)) ?? []);
  const held = new Set(rows);
  const end = found.findLastIndex(row => held.has(row)) + 1;
  for (const [index, row] of found.slice(0, end).entries()) {
    if (!held.has(row)) rows.splice(index && rows.indexOf(found[index - 1]) + 1, 0, row);
  }
  return [...rows, ...found.slice(end)];
}
