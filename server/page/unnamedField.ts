/** The editor's name for a blank in a contract that has no name of its own. */
export const UNNAMED_FIELD = 'Smart field';

/** Clients don't know the editor's name, so they read another one. */
export const placeholderForClients = (placeholder: string) =>
  placeholder && placeholder !== UNNAMED_FIELD ? placeholder : 'Your answer';
