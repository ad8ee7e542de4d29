import type {SearchRow} from './searchRows';

const idOf = ({display}: SearchRow) => display.id;

/**
 * The rows on the screen as they are now. They keep their places, although a change may have moved one to the top, where
 * the list would follow it. New ones come behind the row that they follow, and further ones at the end.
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
