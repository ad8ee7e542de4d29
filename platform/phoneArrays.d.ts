/**
 * What phones have of ES2023's array functions. Their type check knows no others, as `toSorted` and its like are missing
 * there.
 */
interface LastOf<T> {
  findLast<S extends T>(isWanted: (value: T, index: number) => value is S): S | undefined;
  findLast(isWanted: (value: T, index: number) => unknown): T | undefined;
  findLastIndex(isWanted: (value: T, index: number) => unknown): number;
}
interface Array<T> extends LastOf<T> {}
interface ReadonlyArray<T> extends LastOf<T> {}
