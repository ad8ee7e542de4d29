export interface InvoiceLine {
  readonly block_id: string;
  readonly title: string;
  readonly price: number | string;
  /** The lines are sorted by this number, which can be a fraction. */
  readonly order: number;
  /** The items of a package. */
  readonly children?: readonly InvoiceLine[];
}

/** Returns a number between those of the two new neighbours, so that no other line has to change. */
function orderBetween(before?: InvoiceLine, after?: InvoiceLine) {
  if (before && after) return (before.order + after.order) / 2;
  if (before) return before.order + 1;
  const next = after?.order ?? 2;
  return next > 0 ? next / 2 : next - 1;
}

export function movedLine(lines: readonly InvoiceLine[], from: number, to: number): InvoiceLine {
  const others = lines.filter((_, index) => index !== from);
  return {...lines[from], order: orderBetween(others[to - 1], others[to])};
}

/** Returns the lines with `moved` in its new place. `moved` is one of the lines, or an item in a package. */
export const placeLine = (lines: readonly InvoiceLine[], moved: InvoiceLine): readonly InvoiceLine[] =>
  lines
    .map(line => {
      if (line.block_id === moved.block_id) return {...line, order: moved.order};
      return line.children ? {...line, children: placeLine(line.children, moved)} : line;
    })
    .sort((one, other) => one.order - other.order);
