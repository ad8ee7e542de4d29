/**
 * Opens a provider's sign-in page. Resolves with the URL to which it redirects, or with undefined when the member
 * closes the page.
 */
export type OpenAuthPage = (address: string, redirectUrl: string) => Promise<string | undefined>;

/** Returns a text that nobody can guess. A redirect with this text belongs to the sign-in that has sent it. */
export type MakeSecret = () => string;

/** Returns the SHA-256 hash of a secret in Base64. The secret can't be found out from it. */
export type HashSecret = (secret: string) => Promise<string>;
