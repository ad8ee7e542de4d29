import {type Entry, kind} from '../storage/kind';

/** Terms of service that a person still has to accept. The record's id is the person's id. */
export type Terms = Entry & {acceptance_type: 'blocking' | 'notice'; message_text_plain: string};

export const openTerms = kind<Terms>('open_terms');

export const TERMS_OF_SERVICE = [
  'Quillnest helps you run your client work. What you and your clients write in it stays yours.',
  'You are responsible for what you send through Quillnest and for who uses your account.',
  'We keep your records safe, use them only to run the service, and delete them when you ask us to.',
  'Payments are made between you and your clients. Fees are shown before you accept them.',
];
