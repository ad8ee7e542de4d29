/** The editor's name for a contract's field that the member hasn't named. */
export const UNNAMED_FIELD = 'Smart field';

/** Clients don't know the editor's name for such a field, so they see another one. */
export const placeholderForClients = (placeholder: string) =>
  placeholder && placeholder !== UNNAMED_FIELD ? placeholder : 'Your answer';
