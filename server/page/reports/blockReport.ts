import type {Block} from '../../records/smartFiles';
import type {Shown} from '../editing/Edit';
import type {Report} from '../protocol';
import {contractReports} from './contractReports';
import {invoiceReports} from './invoiceReports';
import {plainReports} from './plainReports';

/** What the app needs to know about a type of block, in addition to its id, type and styles. */
export type Reporter = (block: Block, shown: Shown) => Report;

const reporters: Record<string, Reporter> = {...plainReports, ...contractReports, ...invoiceReports};

/** Blocks of other types can't be selected. */
export function blockReport(shown: Shown, block: Block): Report | undefined {
  if (!Object.hasOwn(reporters, block.type)) return undefined;
  const {block_id, type, styles = {}} = block;
  return {block_id, type, styles, ...reporters[type](block, shown)};
}
