/** A page cannot close itself; going back leaves it. */
export const exitApp = () => history.back();
