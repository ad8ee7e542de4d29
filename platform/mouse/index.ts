/** Fingers drag by themselves. */
export async function startMouse() {}
