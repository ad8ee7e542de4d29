import {RowHeights} from './RowHeights';

/** In points. New rows are only rendered when fewer than `MIN_AHEAD` points are left. */
const AHEAD = 500;
const MIN_AHEAD = 400;
/** Number of rows to render before any row has been measured. */
const FIRST_ROWS = 8;
/** Rows outside the screen that are added in one render. More would take longer than a frame. */
const ROWS_AT_ONCE = 2;
const MS_TO_READ = 500;
/** A row that is partly visible counts as seen when it fills this share of the screen. */
const READABLE_SHARE = 0.2;

/** Without the row at `to`. */
export interface Stretch {
  heights: RowHeights;
  from: number;
  to: number;
}

/** Keeps the same rows rendered when rows are added or removed above them. */
export function carriedOver({heights, from, to}: Stretch, keys: readonly string[]): Stretch {
  const left = heights.keys.slice(from, to).find(key => keys.includes(key));
  const start = left === undefined ? 0 : keys.indexOf(left);
  return {heights: heights.over(keys), from: start, to: Math.min(start + (to - from || FIRST_ROWS), keys.length)};
}

interface Listener {
  onEndReached(): void;
  onView(places: number[]): void;
}

export class VisibleRows {
  drawn: Stretch = {heights: new RowHeights([]), from: 0, to: 0};
  private gap?: HTMLElement;
  /** False during the first render, which only has the rows on the screen. */
  private isPainted = false;
  private isAsked = false;
  private isNearEnd = false;
  private reader?: ReturnType<typeof setTimeout>;

  constructor(private readonly listener: Listener) {}

  /** `gap` is the empty view above the rendered rows. */
  setDrawn(rows: Stretch, gap: HTMLElement) {
    if (rows.heights !== this.drawn.heights) this.isNearEnd = false;
    this.drawn = rows;
    this.gap = gap;
    this.isAsked = false;
    this.measure();
  }

  measure() {
    const {heights, from, to} = this.drawn;
    let row = this.gap?.nextElementSibling;
    for (let place = from; place < to && row; place++, row = row.nextElementSibling) {
      heights.measure(place, row.getBoundingClientRect().height);
    }
  }

  /**
   * Called after each render and each scroll. Returns the rows to render next, if they have changed. `all` is the view
   * with the rows and the empty views around them. `isHole` means that a part of the screen is empty, so the rows have
   * to be rendered at once.
   */
  look(frame: HTMLElement, all: HTMLElement): (Stretch & {isHole: boolean}) | undefined {
    const height = frame.clientHeight;
    if (!height) return;
    const start = frame.scrollTop - all.offsetTop;
    const end = start + height;
    const seen = this.between(start, end);
    this.tellEnd(end, height);
    this.tellReader(seen, start, end);

    const {drawn} = this;
    const isHole = seen.from < drawn.from || seen.to > drawn.to;
    if (this.isAsked && !isHole) return;
    const reach = (ahead: number) => (this.isPainted ? this.between(start - ahead, end + ahead) : seen);
    const least = reach(MIN_AHEAD);
    if (least.from >= drawn.from && least.to <= drawn.to) return;
    // Rows that are far from the screen by now are removed in the same render.
    const most = reach(AHEAD);
    const from = Math.max(most.from, Math.min(seen.from, drawn.from) - ROWS_AT_ONCE);
    const to = Math.min(most.to, Math.max(seen.to, drawn.to) + ROWS_AT_ONCE);
    this.isAsked = true;
    return {heights: drawn.heights, from, to, isHole};
  }

  prepareAhead() {
    this.isPainted = true;
  }

  dispose() {
    clearTimeout(this.reader);
  }

  private between(start: number, end: number) {
    const {heights} = this.drawn;
    return {from: heights.at(start), to: Math.min(heights.at(end) + 1, heights.keys.length)};
  }

  private tellEnd(end: number, height: number) {
    const {heights} = this.drawn;
    const count = heights.keys.length;
    const isNearEnd = count > 0 && heights.topOf(count) - end < 2 * height;
    if (isNearEnd && !this.isNearEnd) this.listener.onEndReached();
    this.isNearEnd = isNearEnd;
  }

  private tellReader(seen: {from: number; to: number}, start: number, end: number) {
    clearTimeout(this.reader);
    this.reader = setTimeout(() => {
      const {heights} = this.drawn;
      const places: number[] = [];
      for (let place = seen.from; place < seen.to; place++) {
        const [head, foot] = [heights.topOf(place), heights.topOf(place + 1)];
        const shown = Math.min(foot, end) - Math.max(head, start);
        if (shown >= Math.min(foot - head, (end - start) * READABLE_SHARE)) places.push(place);
      }
      this.listener.onView(places);
    }, MS_TO_READ);
  }
}
