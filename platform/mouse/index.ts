/** Phones need no support for a mouse. */
export async function startMouse() {}
