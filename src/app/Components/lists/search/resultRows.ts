import {chunk} from 'es-toolkit/array/chunk';

const ROWS_IN_TURN = 14;

/** Several types take turns with a few rows each, so that all types are visible near the top. */
export function resultRows<Row>(resultsOfTypes: readonly (readonly Row[])[]): readonly Row[] {
  if (resultsOfTypes.length === 1) return resultsOfTypes[0];
  const pieces = resultsOfTypes.map(results => chunk(results, ROWS_IN_TURN));
  const rounds = Math.max(0, ...pieces.map(({length}) => length));
  return Array.from({length: rounds}, (_, round) => pieces.flatMap(ofType => ofType[round] ?? [])).flat();
}
