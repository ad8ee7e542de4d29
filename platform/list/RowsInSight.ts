import {RowHeights} from './RowHeights';

/** How far beyond the screen rows are ready, in points. */
const AHEAD = 500;
/** Drawn before anything has been measured. */
const FIRST_ROWS = 8;
const MS_TO_READ = 500;
/** A row that does not show whole counts as seen when it fills that much of the screen. */
const READABLE_SHARE = 0.2;

interface Listener {
  onEndReached(): void;
  onView(places: number[]): void;
}

/** Which rows of a long list have to be there. */
export class RowsInSight {
  from = 0;
  to = 0;
  readonly heights = new RowHeights();
  /** The first drawing has what shows, and nothing ahead. */
  private isPainted = false;
  private isNearEnd = false;
  private reader?: ReturnType<typeof setTimeout>;

  constructor(private readonly listener: Listener) {}

  /** What is in sight stays in sight when rows come or go above it. */
  setKeys(keys: readonly string[]) {
    if (keys === this.heights.keys) return;
    const place = keys.indexOf(this.heights.keys[this.from]);
    const count = this.to - this.from || FIRST_ROWS;
    this.from = Math.max(place, 0);
    this.to = Math.min(this.from + count, keys.length);
    this.heights.setKeys(keys);
    this.isNearEnd = false;
  }

  /**
   * After each drawing and each scroll. `all` holds the rows and the empty places around them; `gap` is the one before them.
   * Answers when other rows have to be drawn: now means that the screen has a hole.
   */
  look(frame: HTMLElement, all: HTMLElement, gap: HTMLElement) {
    const height = frame.clientHeight;
    if (!height) return 'never';
    let row = gap.nextElementSibling;
    for (let place = this.from; place < this.to && row; place++, row = row.nextElementSibling) {
      this.heights.measure(place, row.getBoundingClientRect().height);
    }
    const start = frame.scrollTop - all.offsetTop;
    const end = start + height;
    const seen = this.between(start, end);
    const ahead = this.isPainted ? AHEAD : 0;
    const {from, to} = this.between(start - ahead, end + ahead);
    const isSame = from === this.from && to === this.to;
    const hasHole = seen.from < this.from || seen.to > this.to;
    this.from = from;
    this.to = to;
    this.tellEnd(end, height);
    this.tellReader(seen, start, end);
    return isSame ? 'never' : hasHole ? 'now' : 'soon';
  }

  prepareAhead() {
    this.isPainted = true;
  }

  dispose() {
    clearTimeout(this.reader);
  }

  private between(start: number, end: number) {
    const {heights} = this;
    return {from: heights.at(start), to: Math.min(heights.at(end) + 1, heights.keys.length)};
  }

  private tellEnd(end: number, height: number) {
    const {keys} = this.heights;
    const isNearEnd = keys.length > 0 && this.heights.topOf(keys.length) - end < 2 * height;
    if (isNearEnd && !this.isNearEnd) this.listener.onEndReached();
    this.isNearEnd = isNearEnd;
  }

  private tellReader(seen: {from: number; to: number}, start: number, end: number) {
    clearTimeout(this.reader);
    this.reader = setTimeout(() => {
      const places: number[] = [];
      for (let place = seen.from; place < seen.to; place++) {
        const [head, foot] = [this.heights.topOf(place), this.heights.topOf(place + 1)];
        const shown = Math.min(foot, end) - Math.max(head, start);
        if (shown >= Math.min(foot - head, (end - start) * READABLE_SHARE)) places.push(place);
      }
      this.listener.onView(places);
    }, MS_TO_READ);
  }
}
