/** Phones and browsers need different props for this. */
export const selectedState = (selected: boolean | undefined) => ({
  accessibilityState: {selected},
  'aria-pressed': selected,
});
