/**
 * The ES2023 array functions that phones support. The type check for phones only includes ES2022, because phones lack
 * others, such as `toSorted`.
 */
interface LastOf<T> {
  findLast<S extends T>(isWanted: (value: T, index: number) => value is S): S | undefined;
  findLast(isWanted: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isWanted: (value: T, index: number) => unknown): number;
}
interface Array<T> extends LastOf<T> {}
interface ReadonlyArray<T> extends LastOf<T> {}
