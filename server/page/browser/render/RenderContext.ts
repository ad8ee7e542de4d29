import type {Block} from '../../../records/smartFiles';
import type {View} from '../../protocol';
import type {Known} from '../known';

/** What a client has filled in and not sent yet, by the block or question that it belongs to. */
export type Form = {
  /** Whoever looks on sees it all, and can fill in nothing. */
  isShownOnly?: boolean;
  entries: Record<string, unknown>;
  known?: Known;
  enter(key: string, value: unknown): void;
  /** Who fills it in. */
  visitorId?: string;
  /** When the member has time, by the scheduler's block. */
  freeTimes: Record<string, string[]>;
};

/** How a file is looked at, and what a tap in it can do. Members and clients see the same drawing. */
export type RenderContext = {
  view: View;
  /**
   * "edit": taps select, and texts can be typed. "responses", "contract": the member reads, and signs. "client": somebody
   * can fill in the `form`, for real or in a preview.
   */
  mode: 'edit' | 'responses' | 'contract' | 'client';
  selectedId?: string;
  /** What is still to be done before the file can be sent, by block. */
  faults?: Record<string, string>;
  form?: Form;
  /** Tells the app of a tap, with the names and data that it knows. Does nothing outside the app. */
  tell(eventName: string, eventData?: object): void;
  /** Has the service do something with the file that only this page asks for. */
  run(eventName: string, eventData?: object): void;
  /** Saves what is typed in a field of a block, which held something else `before`. */
  type(typed: {blockId: string; field: string; value: string; before: string}): void;
  /** What was typed in a field and is not saved yet. */
  typedIn?(field: {blockId: string; field: string}): string | undefined;
};

/** Draws one kind of block. What stands inside it is drawn by `renderBlocks`. */
export type BlockRenderer = (block: Block, context: RenderContext) => HTMLElement;
