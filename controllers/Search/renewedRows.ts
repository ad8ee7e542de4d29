import type {SearchRow} from './searchRows';

const idOf = ({display}: SearchRow) => display.id;

/**
 * Returns the new data for the rows on the screen. They keep their order, even if a change has moved a row to the top
 * of the server's list: otherwise the list would scroll up with that row. New rows follow the same row as in the
 * server's list, and rows after the last known one are added at the end.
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
