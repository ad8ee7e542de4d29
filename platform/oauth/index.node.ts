import {createHash} from 'node:crypto';
import type {HashSecret, MakeSecret, OpenAuthPage} from './types';

export const redirectUrl = 'quillnest://sign-in';

export const makeSecret: MakeSecret = () => crypto.randomUUID();

export const hashSecret: HashSecret = async secret => createHash('sha256').update(secret).digest('base64');

/** For tests: `leadsTo` returns the URL to which the sign-in page redirects. */
export const signInPage = {leadsTo: undefined as ((address: string) => string | undefined) | undefined};

export const openAuthPage: OpenAuthPage = async address => signInPage.leadsTo?.(address);
