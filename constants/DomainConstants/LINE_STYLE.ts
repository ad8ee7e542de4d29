/** The keys are stored with a divider, the values are labels of tabs. */
export const LINE_STYLE = {
  solid: 'Solid',
  hand: 'Hand Drown',
  dashed: 'Dash',
} as const;
