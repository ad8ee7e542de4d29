/**
 * A filler string; being non-empty, it passes a truthiness check like real content.
 */
export const _DUMMY = 'dummy';
