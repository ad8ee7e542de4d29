import type {VisitorThanks} from '../page/protocol';
import {type Entry, kind} from '../storage/kind';

/** A form that a visitor has sent, by the name that their page gave to the sending, and what they were answered. */
export const sentForms = kind<Entry & {thanks: VisitorThanks}>('sent_form');
