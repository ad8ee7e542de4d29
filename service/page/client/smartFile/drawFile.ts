import type {Drawing} from '../draw/Drawing';
import {drawPageBlocks} from '../draw/drawBlocks';
import {element} from '../draw/element';
import {morph} from '../draw/morph';
import {type OpenFile, openFile, tell} from './openFile';
import {type as typeText} from './typing';

const modeOf = ({preview, tab}: OpenFile): Drawing['mode'] => (preview ? 'preview' : tab);

/** Draws the open file anew, and leaves alone what is the same. */
export function drawFile() {
  const open = openFile();
  if (!open) return;
  const {view, page_id, selected} = open;
  const drawing: Drawing = {view, mode: modeOf(open), selectedId: selected?.block_id, tell, type: typeText};
  const page = element('main', {className: `file ${drawing.mode}`}, ...drawPageBlocks(page_id, drawing));
  page.setAttribute('data-key', `${open.id} ${page_id}`);
  morph(document.body, [page]);
}
