import type {Block} from '../../../records/smartFiles';
import type {View} from '../../protocol';
import type {Known} from '../known';

/** What a client has filled in and not sent yet, by the block or question that it belongs to. */
export type Form = {
  /** The file can be read, but not filled in. */
  isShownOnly?: boolean;
  entries: Record<string, unknown>;
  known?: Known;
  enter(key: string, value: unknown): void;
  visitorId?: string;
  /** The times at which the member is free, by the id of the scheduler's block. */
  freeTimes: Record<string, string[]>;
};

/** How a file is rendered, and what a tap in it can do. Members and clients see the same elements. */
export type RenderContext = {
  view: View;
  /**
   * "edit": taps select blocks, and texts can be changed. "responses" and "contract": the member reads or signs.
   * "client": the `form` can be filled in, for real or in a preview.
   */
  mode: 'edit' | 'responses' | 'contract' | 'client';
  selectedId?: string;
  /** What is missing before the file can be sent, by block id. */
  faults?: Record<string, string>;
  form?: Form;
  /** Does nothing outside the app. */
  sendToApp(eventName: string, eventData?: object): void;
  /** Sends a command to the server that only this page uses. */
  run(eventName: string, eventData?: object): void;
  /** `before` is the text that the field had before the member typed. */
  type(typed: {blockId: string; field: string; value: string; before: string}): void;
  /** What was typed in a field and is not saved yet. */
  typedIn?(field: {blockId: string; field: string}): string | undefined;
};

/** The blocks inside of `block` are rendered by `renderBlocks`. */
export type BlockRenderer = (block: Block, context: RenderContext) => HTMLElement;
