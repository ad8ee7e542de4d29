/*
 * Draws sections as cards with a title, an optional total and rows. A row is a button if it has
 * something to do when tapped: it either reports an event through `tell` or passes a request to
 * `onSend`. Neither is carried out here; that is up to the caller.
 */
import type {Message, Row, Section} from '../../protocol';
import {element} from './element';
import {icon} from './icons';

type Tell = (eventName: string, eventData: Message['eventData']) => void;

type Send = (request: NonNullable<Row['send']>) => void;

function renderRow({name, detail, value, tone, tap, send}: Row, tell: Tell, onSend?: Send) {
  const children = [
    element('span', {className: 'about'}, name, detail && element('small', {}, detail)),
    value && element('span', {className: `money ${tone ?? ''}`}, value),
    (tap || send) && icon('right'),
  ];
  // A request goes before an event if a row has both. Without `onSend` the request is ignored and
  // the row falls back to its event, if it has one.
  if (send && onSend) return element('button', {className: 'row', onclick: () => onSend(send)}, ...children);
  if (!tap) return element('div', {className: 'row'}, ...children);
  return element('button', {className: 'row', onclick: () => tell(tap.eventName, tap.eventData)}, ...children);
}

/**
 * The title is also the card's key, so it should differ between sections.
 */
export const renderSections = (sections: Section[], tell: Tell, onSend?: Send) =>
  sections.map(({title, total, rows}) =>
    element(
      'section',
      {className: 'card', attributes: {'data-key': title}},
      element('h2', {}, title, total && element('span', {className: 'money'}, total)),
      ...rows.map(row => renderRow(row, tell, onSend)),
    ),
  );
