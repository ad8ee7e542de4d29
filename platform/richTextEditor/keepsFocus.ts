/** For the bar below the editor. On the phone buttons take no focus. */
export const keepsFocus = (_bar: unknown) => {};
