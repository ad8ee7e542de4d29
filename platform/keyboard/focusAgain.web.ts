/**
 * Calls focus directly, without the blur that Android needs first.
 */
export const focusAgain = (field: {focus(): void}) => field.focus();
