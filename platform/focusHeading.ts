/** Does nothing on phones, where a view can't be searched for its heading. */
export const focusHeading = (_frame: unknown, _isWholePage?: boolean) => {};
