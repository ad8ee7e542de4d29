import type {View} from '../../protocol';
import {isPaused} from '../pause';
import {element} from './element';
import {icon} from './icons';
import {pageBackdrop} from './pageBackdrop';
import type {RenderContext} from './RenderContext';
import {renderPageBlocks} from './renderBlocks';
import {withEmail} from './withEmail';

type Client = {
  context: RenderContext;
  page_id: string;
  /** Without it, only this page can be seen. */
  goTo?(page_id: string): void;
  /** Returns from a screen that isn't a page of the file. */
  goBack?(): void;
  head?: HTMLElement;
  /** Shows which name the visitor has selected. */
  acting?: HTMLElement;
  button: {text: string; isOff?: boolean; isBusy?: boolean; onclick(): void} | null;
  fault?: string;
  /** A message after a successful request. */
  done?: string;
};

/**
 * A paused button ignores taps, but not keys. Clients who use the keyboard have to focus the new button first, so
 * they don't press it by accident.
 */
function mainButton({text, isOff, isBusy, onclick}: NonNullable<Client['button']>) {
  return element(
    'button',
    {
      className: isBusy ? 'main busy' : 'main',
      disabled: isOff || isBusy,
      attributes: isPaused() ? {'aria-disabled': 'true'} : {},
      // Otherwise the paused button would get the focus, and the space bar would press it instead of scrolling the
      // page.
      onmousedown: event => {
        if (isPaused()) event.preventDefault();
      },
      onclick: ({detail: taps}) => {
        if (!taps || !isPaused()) onclick();
      },
    },
    text,
  );
}

/** "Page 1" is the title of the first page in a blank file. It says nothing to clients, so they see the file title. */
const titleOf = (page: View['pages'][number] | undefined, {title}: View['file']) =>
  page?.title === 'Page 1' ? title : page?.title;

/** A file with only one page shows the name of the business instead. */
function place({pages, file}: View, at: number, isCounted: boolean) {
  const {company_name} = file.company as {company_name: string};
  return element(
    'div',
    {className: 'place', tabIndex: -1},
    element('strong', {}, String((isCounted && titleOf(pages[at], file)) || company_name)),
    isCounted && element('small', {}, `${at + 1} of ${pages.length} · ${company_name}`),
  );
}

export function logoOf({company}: View['file']) {
  const {icon: address} = company as Record<string, string | null>;
  return address && element('img', {src: address, alt: ''});
}

function header({context: {view}, page_id, goTo, goBack}: Client) {
  const {pages, file} = view;
  const at = pages.findIndex(page => page.page_id === page_id);
  const before = goTo && pages[at - 1];
  const onclick = before ? () => goTo(String(before.page_id)) : goBack;
  return element(
    'header',
    {},
    onclick &&
      element(
        'button',
        {className: 'back', ariaLabel: before ? `Back to ${titleOf(before, file)}` : 'Back', onclick},
        icon('back'),
      ),
    logoOf(file),
    place(view, at, goTo !== undefined && pages.length > 1),
    element('div', {className: 'progress', style: {width: `${((at + 1) / pages.length) * 100}%`}}),
  );
}

/** Keyboards and screen readers start at the title of a new page. */
export const focusPlace = () => document.querySelector<HTMLElement>('.place')?.focus({preventScroll: true});

/** Scrolls the field to the middle, away from the bars. */
export function focusMissing(place: string) {
  const missing = document.querySelector<HTMLElement>(place);
  missing?.focus({preventScroll: true});
  missing?.scrollIntoView({block: 'center'});
}

function expiry({view, form}: RenderContext) {
  const {expired, expires_on} = view;
  if (form?.isShownOnly && expired)
    return element('p', {className: 'expiry expired', role: 'status'}, ...withEmail(expired, view));
  if (!form || !expires_on) return undefined;
  const end = new Date(expires_on).toLocaleString('en-US', {dateStyle: 'long', timeStyle: 'short'});
  return element('p', {className: 'expiry'}, `This file expires on ${end}.`);
}

export function clientView(client: Client) {
  const {context, page_id, head, acting, button, fault, done} = client;
  const {view} = context;
  const page = view.pages.find(one => one.page_id === page_id);
  const asksToWrite = fault === view.expired || fault?.endsWith('contact us.');
  const file = element(
    'main',
    {className: 'file', attributes: {'data-key': `client ${page_id}`}},
    ...(page ? pageBackdrop(page) : []),
    head,
    ...renderPageBlocks(page_id, context),
  );
  if (context.form?.isShownOnly) {
    for (const field of file.querySelectorAll<HTMLInputElement>('button, input, textarea')) field.disabled = true;
  }
  return element(
    'div',
    {className: 'client'},
    header(client),
    expiry(context),
    file,
    element(
      'footer',
      {},
      fault && element('p', {className: 'fault', role: 'alert'}, ...(asksToWrite ? withEmail(fault, view) : [fault])),
      done && element('p', {className: 'sent', role: 'status'}, done),
      acting,
      button && mainButton(button),
    ),
  );
}
