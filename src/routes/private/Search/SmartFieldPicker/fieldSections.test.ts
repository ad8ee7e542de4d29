/*
 * Checks how `fieldSections` filters and groups fields, using a short list with mixed categories.
 */
import {expect, test} from 'vitest';
import {fieldSections} from './fieldSections';

/**
 * The categories alternate to prove the grouping, and the last field has no label.
 */
const fields = [
  {label: 'Client name', category: 'client'},
  {label: 'Event date', category: 'event'},
  {label: 'Client email', category: 'client'},
  {category: 'event'},
];
const shown = (term: string) => fieldSections(fields, term).map(({title, data}) => [title, data.map(one => one.label)]);

test('a search shows the fields whose label contains the text, below their categories', () => {
  expect(shown('')).toEqual([
    ['CLIENT', ['Client name', 'Client email']],
    ['EVENT', ['Event date', undefined]],
  ]);
  // Case is ignored. The field without a label counts as empty text, so only the empty term finds
  // it.
  expect(shown('CLIENT')).toEqual([['CLIENT', ['Client name', 'Client email']]]);
  expect(shown('tax')).toEqual([]);
});
