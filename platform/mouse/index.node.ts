/**
 * Does nothing under Node, where no mouse can drag anything.
 */
export async function startMouse() {}
