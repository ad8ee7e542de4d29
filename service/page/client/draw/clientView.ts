import type {View} from '../../protocol';
import type {Drawing} from './Drawing';
import {drawPageBlocks} from './drawBlocks';
import {element} from './element';
import {icon} from './icons';
import {pageBackdrop} from './pageBackdrop';

type Client = {
  drawing: Drawing;
  page_id: string;
  /** Without it only this page is to be seen. */
  goTo?(page_id: string): void;
  /** Above what stands on the page. */
  head?: HTMLElement;
  /** In whose name the button acts. */
  acting?: HTMLElement;
  /** The one button at the bottom. */
  button: {text: string; isOff?: boolean; isBusy?: boolean; onclick(): void} | null;
  /** What went wrong, above the button. */
  fault?: string;
};

function header({pages, file}: View, page_id: string, goTo: Client['goTo']) {
  const {company_name, icon: address} = file.company as Record<string, string | null>;
  const at = pages.findIndex(page => page.page_id === page_id);
  return element(
    'header',
    {},
    address && element('img', {src: address, alt: ''}),
    element('strong', {}, company_name),
    goTo &&
      pages.length > 1 &&
      element(
        'button',
        {
          className: 'pages',
          disabled: at === 0,
          ariaLabel: `Page ${at + 1} of ${pages.length}${at ? ', go back' : ''}`,
          onclick: () => goTo(String(pages[at - 1].page_id)),
        },
        at > 0 && icon('back'),
        `${at + 1} of ${pages.length}`,
      ),
    element('div', {className: 'progress', style: {width: `${((at + 1) / pages.length) * 100}%`}}),
  );
}

/** A file as its client has it in hand: one page at a time, and one button at the bottom. */
export function clientView({drawing, page_id, goTo, head, acting, button, fault}: Client) {
  const {view} = drawing;
  const page = view.pages.find(one => one.page_id === page_id);
  return element(
    'div',
    {className: 'client'},
    header(view, page_id, goTo),
    element(
      'main',
      {className: 'file', attributes: {'data-key': `client ${page_id}`}},
      ...(page ? pageBackdrop(page) : []),
      head,
      ...drawPageBlocks(page_id, drawing),
    ),
    element(
      'footer',
      {},
      fault && element('p', {className: 'fault', role: 'alert'}, fault),
      acting,
      button &&
        element(
          'button',
          {
            className: button.isBusy ? 'main busy' : 'main',
            disabled: button.isOff || button.isBusy,
            onclick: button.onclick,
          },
          button.text,
        ),
    ),
  );
}
