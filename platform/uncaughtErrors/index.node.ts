/**
 * Under Node, these functions do nothing and never call a listener.
 */
export function onUncaughtError(_listener: (error: unknown) => void) {}

export function onLostScript(_listener: () => void) {}

export function keepLoggedErrorsQuiet() {}
