import {RowHeights} from './RowHeights';

/** How far beyond the screen rows are ready, in points. When fewer are, the next ones come. */
const AHEAD = 500;
const MIN_AHEAD = 400;
/** Drawn before anything has been measured. */
const FIRST_ROWS = 8;
/** Beyond the screen. A frame has no room for more. */
const ROWS_AT_ONCE = 2;
const MS_TO_READ = 500;
/** A row that does not show whole counts as seen when it fills that much of the screen. */
const READABLE_SHARE = 0.2;

/** Neighbouring rows of a list. */
export interface Stretch {
  heights: RowHeights;
  from: number;
  to: number;
}

/** What was in sight stays in sight when rows come or go above it. */
export function carriedOver({heights, from, to}: Stretch, keys: readonly string[]): Stretch {
  const left = heights.keys.slice(from, to).find(key => keys.includes(key));
  const start = left === undefined ? 0 : keys.indexOf(left);
  return {heights: heights.over(keys), from: start, to: Math.min(start + (to - from || FIRST_ROWS), keys.length)};
}

interface Listener {
  onEndReached(): void;
  onView(places: number[]): void;
}

/** Which rows of a long list have to be there. */
export class VisibleRows {
  drawn: Stretch = {heights: new RowHeights([]), from: 0, to: 0};
  private gap?: HTMLElement;
  /** The first drawing has what shows, and nothing ahead. */
  private isPainted = false;
  private isAsked = false;
  private isNearEnd = false;
  private reader?: ReturnType<typeof setTimeout>;

  constructor(private readonly listener: Listener) {}

  /** After each drawing. `gap` is the empty place before the drawn rows. */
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
   * After each drawing and each scroll: the rows to draw next, if there are others. `all` holds the rows and the empty
   * places around them. What fills a hole in the screen cannot wait.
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
    // Those that are far away by now leave with the ones that come.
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
