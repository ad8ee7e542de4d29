/*
 * Draws one page for editing: its backdrop, a bar with title and position if there are several
 * pages, its blocks, and a button to add one. Taps on the page go to a single handler on main,
 * while the two buttons report to the app through drawing.tell.
 */
import type {Drawing} from '../draw/Drawing';
import {drawPageBlocks} from '../draw/drawBlocks';
import {element} from '../draw/element';
import {icon} from '../draw/icons';
import {pageBackdrop} from '../draw/pageBackdrop';
import type {OpenFile} from './openFile';
import {onTap} from './taps';

/** The page that the member works on. */
export function editView({view, page_id}: OpenFile, drawing: Drawing) {
  // An id that matches no page falls back to the first one; without pages, page is undefined and
  // the backdrop is left out.
  const page = view.pages.find(one => one.page_id === page_id) ?? view.pages[0];
  return element(
    'main',
    {className: 'file edit', onclick: onTap, attributes: {'data-key': `edit ${page?.page_id}`}},
    ...(page ? pageBackdrop(page) : []),
    view.pages.length > 1 &&
      element(
        'button',
        {
          className: 'page-bar',
          // Without stopPropagation the tap would also reach onTap on main.
          onclick: event => {
            event.stopPropagation();
            drawing.tell('block_selected', {block: {type: 'navigation_block'}});
          },
        },
        element('strong', {}, String(page?.title)),
        `${view.pages.indexOf(page) + 1} of ${view.pages.length}`,
      ),
    ...drawPageBlocks(page?.page_id, drawing),
    !page?.isPaymentPage &&
      element(
        'button',
        {
          className: 'add-block',
          // Kept from onTap as well, so that the tap only asks for a new block.
          onclick: event => {
            event.stopPropagation();
            drawing.tell('root_create_block_clicked');
          },
        },
        icon('plus'),
        'Add block',
      ),
    // The last block, too, can be scrolled to the top, above its sheet.
    element('div', {className: 'end'}),
  );
}
