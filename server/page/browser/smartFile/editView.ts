/*
 * Draws one page of a file for editing: backdrop, page bar, blocks and a button for a new block.
 * Taps bubble up to onTap on the main element, while the two buttons stop their own taps and send
 * a message to the app instead.
 */
import {element} from '../render/element';
import {icon} from '../render/icons';
import {pageBackdrop} from '../render/pageBackdrop';
import type {RenderContext} from '../render/RenderContext';
import {renderPageBlocks} from '../render/renderBlocks';
import type {OpenFile} from './openFile';
import {onTap} from './taps';

export function editView({view, page_id}: OpenFile, context: RenderContext) {
  // A page_id that the file no longer has falls back to the first page, and page is undefined only
  // if there are no pages.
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
          onclick: event => {
            // Otherwise onTap on the main element would handle the same tap too.
            event.stopPropagation();
            context.sendToApp('block_selected', {block: {type: 'navigation_block'}});
          },
        },
        element('strong', {}, String(page?.title)),
        `${view.pages.indexOf(page) + 1} of ${view.pages.length}`,
      ),
    ...renderPageBlocks(page?.page_id, context),
    !page?.isPaymentPage &&
      element(
        'button',
        {
          className: 'add-block',
          onclick: event => {
            event.stopPropagation();
            context.sendToApp('root_create_block_clicked');
          },
        },
        icon('plus'),
        'Add block',
      ),
    // Empty space, so that the last block can also be scrolled to the top, above its sheet.
    element('div', {className: 'end'}),
  );
}
