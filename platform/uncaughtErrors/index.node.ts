export function onUncaughtError(_listener: (error: unknown) => void) {}

export function keepLoggedErrorsQuiet() {}
