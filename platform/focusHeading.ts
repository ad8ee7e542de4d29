/** Views of a phone cannot be searched for a title. */
export const focusHeading = (_frame: unknown, _isWholePage?: boolean) => {};
