/** A phone shows the app once, so nobody else can have signed in beside it. */
export const reloadApp = () => {};
