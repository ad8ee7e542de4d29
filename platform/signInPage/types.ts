/** Shows another service's sign-in page. Resolves with the address that it leads back to, or nothing when closed. */
export type OpenSignInPage = (address: string, returnAddress: string) => Promise<string | undefined>;

/** A text that nobody can guess: an answer that carries it belongs to this sign-in. */
export type MakeSecret = () => string;
