/** A line of an invoice, as the page lists it for reordering. */
export interface InvoiceLine {
  readonly block_id: string;
  readonly title: string;
  readonly price: number | string;
  /** Lines sort by it; fractions happen. */
  readonly order: number;
  /** What belongs to a package. */
  readonly children?: readonly InvoiceLine[];
}

/** Between its new neighbours, so that no other line has to change. */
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

/** The lines with one of them, or of what their packages hold, at its new place. */
export const placeLine = (lines: readonly InvoiceLine[], moved: InvoiceLine): readonly InvoiceLine[] =>
  lines
    .map(line => {
      if (line.block_id === moved.block_id) return {...line, order: moved.order};
      return line.children ? {...line, children: placeLine(line.children, moved)} : line;
    })
    .sort((one, other) => one.order - other.order);
