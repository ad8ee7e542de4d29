/*
 * Replaces the page's content with a centred message. `notice` swaps the body outright, while
 * `noticeFrom` applies the company's colour and morphs the body into a branded version.
 */
import type {View} from '../protocol';
import {applyBrandColor} from './brand';
import {logoOf} from './render/clientView';
import {element} from './render/element';
import {morph} from './render/morph';

/**
 * Whatever `element` takes as children, so callers can mix texts and elements.
 */
type Words = Parameters<typeof element>[2][];

const inTheMiddle = (words: Words) => element('main', {className: 'notice'}, ...words);

export const notice = (...words: Words) => document.body.replaceChildren(inTheMiddle(words));

export function noticeFrom(file: View['file'], ...words: Words) {
  applyBrandColor(file.accent_color);
  const {company_name} = file.company as {company_name: string};
  const name = element('div', {className: 'place'}, element('strong', {}, company_name));
  const header = element('header', {}, logoOf(file), name);
  morph(document.body, [element('div', {className: 'client'}, header, inTheMiddle(words))]);
}
