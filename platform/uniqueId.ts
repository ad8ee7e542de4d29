/** Tells records apart; it protects nothing. */
export const uniqueId = () => `${Date.now().toString(36)}-${Math.random().toString(36).slice(2)}`;
