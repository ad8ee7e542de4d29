/*
 * Draws a block whose children stand in columns, with measures from its report handed to the style
 * sheet as custom properties. The children go back through `drawBlocks`, so layouts can stand
 * within layouts.
 */
import type {Report} from '../../protocol';
import type {Draw, Drawing} from './Drawing';
import {drawBlocks} from './drawBlocks';
import {element} from './element';
import {icon} from './icons';
import {pageBackdrop} from './pageBackdrop';

const PADDING: Record<string, number> = {s: 16, m: 24, l: 48};
const WIDTH: Record<string, string> = {s: '60%', m: '80%', l: '100%'};

type Styles = {padding_y: string; custom_padding_y: number; content_width: string};

const addButton = (report: Report, {tell}: Drawing) =>
  element(
    'button',
    {
      className: 'add-inner',
      ariaLabel: 'Add to this layout',
      // The button lies inside the block, so without this the tap would also count as one on the
      // layout.
      onclick: event => {
        event.stopPropagation();
        tell('inner_create_block_clicked', {block: report});
      },
    },
    icon('plus'),
  );

/** Content in columns, side by side where there is room for them, over a colour and a picture. */
export const layout: Draw = (block, drawing) => {
  const report = drawing.view.reports[block.block_id];
  const {padding_y, custom_padding_y, content_width} = report.styles as Styles;
  // Named sizes win over the custom one: "m" gives 24px, while a name that `PADDING` lacks takes
  // `custom_padding_y`. An unknown width fills the whole line.
  const style = {
    '--columns': String(block.children.length),
    '--content-width': WIDTH[content_width] ?? '100%',
    'padding-block': `${PADDING[padding_y] ?? custom_padding_y}px`,
  };
  return element(
    'section',
    {className: report.background_image ? 'over-picture' : '', style},
    ...pageBackdrop(report),
    element('div', {className: 'columns'}, ...drawBlocks(block.children, drawing)),
    drawing.mode === 'edit' && addButton(report, drawing),
  );
};
