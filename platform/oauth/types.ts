/** Resolves with the URL to which the page redirects, or with undefined when the member closes it. */
export type OpenAuthPage = (address: string, redirectUrl: string) => Promise<string | undefined>;

/** Returns a text that nobody can guess. A redirect with this text belongs to the sign-in that has sent it. */
export type MakeSecret = () => string;

/** The SHA-256 hash in Base64. */
export type HashSecret = (secret: string) => Promise<string>;
