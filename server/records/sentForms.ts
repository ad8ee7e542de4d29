import type {VisitorThanks} from '../page/protocol';
import {type Entry, kind} from '../storage/kind';

/** The visitor's page chooses the id, so a repeated request doesn't create a second inquiry. */
export const sentForms = kind<Entry & {thanks: VisitorThanks}>('sent_form');
