/**
 * Pairs each way of calculating an amount with its label and symbol.
 */
export const CalculationTypes = {
  RELATIVE: {type: 'relative', label: 'Percent', symbol: '%'},
  ABSOLUTE: {type: 'absolute', label: 'Dollars', symbol: '$'},
} as const;

/**
 * Lists percent before dollars, as a tuple whose order is fixed.
 */
export const CalculationTypesArray = [CalculationTypes.RELATIVE, CalculationTypes.ABSOLUTE] as const;
