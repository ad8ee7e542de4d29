import {type Entry, kind} from '../storage/kind';

/** Terms of service that a person has yet to accept; the record has the person's id. */
export type Terms = Entry & {acceptance_type: 'blocking' | 'notice'; message_text_plain: string};

export const openTerms = kind<Terms>('open_terms');
