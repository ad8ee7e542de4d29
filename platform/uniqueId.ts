/** An id to distinguish records. It can be guessed, so it must not be used as a secret. */
export const uniqueId = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
