/*
 * Draws a layout block, which places its child blocks in columns over a backdrop. The number of
 * columns, the width and the padding go into the style of the section, and in edit mode a button
 * asks the app to add another block.
 */
import type {Report} from '../../protocol';
import {element} from './element';
import {icon} from './icons';
import {pageBackdrop} from './pageBackdrop';
import type {BlockRenderer, RenderContext} from './RenderContext';
import {renderBlocks} from './renderBlocks';

const PADDING: Record<string, number> = {s: 16, m: 24, l: 48};
const WIDTH: Record<string, string> = {s: '60%', m: '80%', l: '100%'};

type Styles = {padding_y: string; custom_padding_y: number; content_width: string};

const addButton = (report: Report, {sendToApp}: RenderContext) =>
  element(
    'button',
    {
      className: 'add-inner',
      ariaLabel: 'Add to this layout',
      // Without `stopPropagation`, the tap would also count as one on the elements around the
      // button.
      onclick: event => {
        event.stopPropagation();
        sendToApp('inner_create_block_clicked', {block: report});
      },
    },
    icon('plus'),
  );

export const layout: BlockRenderer = (block, context) => {
  const report = context.view.reports[block.block_id];
  const {padding_y, custom_padding_y, content_width} = report.styles as Styles;
  // A `padding_y` of "m" gives 24px. A value that isn't in `PADDING` uses `custom_padding_y`
  // instead.
  const style = {
    '--columns': String(block.children.length),
    '--content-width': WIDTH[content_width] ?? '100%',
    'padding-block': `${PADDING[padding_y] ?? custom_padding_y}px`,
  };
  return element(
    'section',
    {className: report.background_image ? 'over-picture' : '', style},
    ...pageBackdrop(report),
    element('div', {className: 'columns'}, ...renderBlocks(block.children, context)),
    context.mode === 'edit' && addButton(report, context),
  );
};
