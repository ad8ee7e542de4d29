/** What a divider keeps, and the labels of the tabs. */
export const LINE_STYLE = {
  solid: 'Solid',
  hand: 'Hand Drown',
  dashed: 'Dash',
} as const;
