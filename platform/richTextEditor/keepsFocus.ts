/** Does nothing on phones, where buttons don't take the focus. */
export const keepsFocus = (_bar: unknown) => {};
