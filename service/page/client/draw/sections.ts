/*
 * Turns sections of rows into cards. The data-key of a card is its title, so titles should differ
 * within one list. A row leads somewhere only if it carries a tap, and its event then goes out
 * through the given tell.
 */
import type {Message, Row, Section} from '../../protocol';
import {element} from './element';
import {icon} from './icons';

type Tell = (eventName: string, eventData: Message['eventData']) => void;

function drawRow({name, detail, value, isDone, tap}: Row, tell: Tell) {
  const children = [
    element('span', {className: 'about'}, name, detail && element('small', {}, detail)),
    value && element('span', {className: isDone ? 'money done' : 'money'}, value),
    tap && icon('right'),
  ];
  // Only a row with a tap becomes a button; the others stay out of the keyboard's way.
  if (!tap) return element('div', {className: 'row'}, ...children);
  return element('button', {className: 'row', onclick: () => tell(tap.eventName, tap.eventData)}, ...children);
}

/** Lists on cards, each under its title. */
export const drawSections = (sections: Section[], tell: Tell) =>
  sections.map(({title, rows}) =>
    element(
      'section',
      {className: 'card', attributes: {'data-key': title}},
      element('h2', {}, title),
      ...rows.map(row => drawRow(row, tell)),
    ),
  );
