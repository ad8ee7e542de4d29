export function onUncaughtError(_listener: (error: unknown) => void) {}
