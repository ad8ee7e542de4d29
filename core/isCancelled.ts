/** Whether the member has cancelled. The photo picker and a login with another provider reject in that case. */
export const isCancelled = (failure: unknown) => !!(failure as {isCancelled?: boolean} | undefined)?.isCancelled;
