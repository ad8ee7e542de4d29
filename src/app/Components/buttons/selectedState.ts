/** Tells that a button is the chosen one. Phones and browsers listen for different words. */
export const selectedState = (selected: boolean | undefined) => ({
  accessibilityState: {selected},
  'aria-pressed': selected,
});
