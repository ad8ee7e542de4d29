/*
 * Lets visitors say who they are and shows whom they act as. `whoAreYou` offers one choice for
 * each person and hands the selected one to `choose`; it keeps no selection itself, so the caller
 * has to draw it again with the new `chosen`. People are compared by id, and without `chosen` none
 * is marked.
 */
import type {Person} from '../../protocol';
import {element} from './element';
import {choice} from './forms';

/** If several people use the link, or the person it was for has left the project, visitors select their name first. */
export const whoAreYou = (people: Person[], chosen: Person | undefined, choose: (person: Person) => void) =>
  element(
    'div',
    {className: 'visitor block'},
    element(
      'div',
      {},
      element('h1', {tabIndex: -1}, 'Select your name'),
      element(
        'p',
        {className: 'quiet'},
        people.length > 1 && 'This file was shared with several people. ',
        'Anything you do here will be in your name.',
      ),
    ),
    element(
      'div',
      {className: 'choices'},
      ...people.map(person =>
        choice(person._id === chosen?._id, () => choose(person), element('strong', {}, person.full_name)),
      ),
    ),
  );

/**
 * The button leads back from the chosen name. It is disabled while `isBusy` is set, so the person
 * can't be changed during that time.
 */
export const actingAs = ({full_name}: Person, onclick: () => void, isBusy = false) =>
  element(
    'p',
    {className: 'acting row'},
    element('span', {}, 'Continuing as ', element('strong', {}, full_name)),
    element('button', {className: 'action', disabled: isBusy, onclick}, 'Not you?'),
  );
