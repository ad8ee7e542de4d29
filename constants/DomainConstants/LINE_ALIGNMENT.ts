/**
 * Maps alignments to their labels, so the keys are the lower-case values.
 */
export const LINE_ALIGNMENT = {
  left: 'Left',
  center: 'Center',
  right: 'Right',
} as const;
