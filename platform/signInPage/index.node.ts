import type {OpenSignInPage} from './types';

export const returnAddress = 'quillnest://sign-in';

/** For tests: where the page will lead to. */
export const signInPage = {leadsTo: undefined as ((address: string) => string | undefined) | undefined};

export const openSignInPage: OpenSignInPage = async address => signInPage.leadsTo?.(address);
