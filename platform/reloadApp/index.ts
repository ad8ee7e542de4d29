/** Does nothing on phones, which have no second tab in which another member could sign in. */
export const reloadApp = () => {};
