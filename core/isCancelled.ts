/** Whether the member has changed their mind: pickers and sign-ins elsewhere reject then, too. */
export const isCancelled = (failure: unknown) => !!(failure as {isCancelled?: boolean} | undefined)?.isCancelled;
