/**
 * Loads the page again, which discards everything its scripts hold in memory.
 */
export const reloadApp = () => location.reload();
