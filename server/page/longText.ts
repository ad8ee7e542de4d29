/** The limits include formatting. Each pause in typing sends the whole text, which has to work on a slow connection. */
const MAX_LENGTH: Record<string, number> = {html: 500_000};
const DEFAULT_MAX_LENGTH = 200_000;

export const isTooLong = (field: string, text: string) => text.length > (MAX_LENGTH[field] ?? DEFAULT_MAX_LENGTH);

export const TOO_LONG = 'This text is too long to save. Please shorten it, or paste it without formatting.';
