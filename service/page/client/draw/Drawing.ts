import type {Block} from '../../../records/smartFiles';
import type {View} from '../../protocol';

/** How a file is looked at, and what a tap in it can do. Members and clients see the same drawing. */
export type Drawing = {
  view: View;
  /** "edit": taps select, texts can be typed. "preview": as a client sees it, without effect. "client": for real. */
  mode: 'edit' | 'responses' | 'preview' | 'client';
  selectedId?: string;
  /** Tells the app of a tap, with the names and data that it knows. Does nothing outside the app. */
  tell(eventName: string, eventData?: object): void;
  /** Saves what is typed in a field of a block. */
  type(typed: {blockId: string; field: string; value: string}): void;
};

/** Draws one kind of block. What stands inside it is drawn by `drawBlocks`. */
export type Draw = (block: Block, drawing: Drawing) => HTMLElement;
