/** The assumed height of a row until any row has been measured. */
const USUAL_HEIGHT = 80;

/** Rows that haven't been rendered yet count with the average height of the others. */
export class RowHeights {
  private readonly heights: (number | undefined)[];
  private tops: number[] | undefined;

  constructor(
    readonly keys: readonly string[],
    private readonly known = {byKey: new Map<string, number>(), sum: 0},
  ) {
    this.heights = keys.map(key => known.byKey.get(key));
  }

  over(keys: readonly string[]) {
    return keys === this.keys ? this : new RowHeights(keys, this.known);
  }

  measure(index: number, height: number) {
    if (this.heights[index] === height || index >= this.keys.length) return;
    this.heights[index] = height;
    const {keys, known} = this;
    known.sum += height - (known.byKey.get(keys[index]) ?? 0);
    known.byKey.set(keys[index], height);
    this.tops = undefined;
  }

  /** With the number of rows as `index`, returns the end of the last row. */
  topOf(index: number) {
    return this.readTops()[index];
  }

  /** Outside of the list, it is the first or last row. */
  at(place: number) {
    const tops = this.readTops();
    let low = 0;
    let high = Math.max(this.keys.length - 1, 0);
    while (low < high) {
      const middle = Math.ceil((low + high) / 2);
      if (tops[middle] <= place) low = middle;
      else high = middle - 1;
    }
    return low;
  }

  private readTops() {
    if (this.tops) return this.tops;
    const {byKey, sum} = this.known;
    const usual = byKey.size ? sum / byKey.size : USUAL_HEIGHT;
    let top = 0;
    const tops = [top];
    for (const height of this.heights) {
      top += height ?? usual;
      tops.push(top);
    }
    this.tops = tops;
    return tops;
  }
}
