import type {VisitorThanks} from '../page/protocol';
import {type Entry, kind} from '../storage/kind';

/**
 * The responses to lead forms, contact forms and bookings of visitors. The visitor's page chooses the id, so a repeated
 * request gets the same response and doesn't create a second inquiry.
 */
export const sentForms = kind<Entry & {thanks: VisitorThanks}>('sent_form');
