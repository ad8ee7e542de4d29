/** Shows another service's sign-in page. Resolves with the address that it leads back to, or nothing when closed. */
export type OpenAuthPage = (address: string, redirectUrl: string) => Promise<string | undefined>;

/** A text that nobody can guess: an answer that carries it belongs to this sign-in. */
export type MakeSecret = () => string;

/** The SHA-256 of a secret, as Base64: whoever reads it cannot find the secret. */
export type HashSecret = (secret: string) => Promise<string>;
