/*
 * Creates the manager of notes, with the class resolved lazily.
 */
import {managerOf} from './base/managerOf';
import {NonRealmNote} from './NonRealmNote';

export const NonRealmNotesManager = managerOf<NonRealmNote>('NonRealmNote', () => NonRealmNote);
