import type {Block} from '../../records/smartFiles';
import type {Shown} from '../editing/Edit';
import type {Report} from '../protocol';
import {contractReports} from './contractReports';
import {invoiceReports} from './invoiceReports';
import {plainReports} from './plainReports';

/** What a kind of block tells about itself, besides its id, type and styles. */
export type Reporter = (block: Block, shown: Shown) => Report;

const reporters: Record<string, Reporter> = {...plainReports, ...contractReports, ...invoiceReports};

/** A block as it crosses to the app. Blocks of other types cannot be selected. */
export function blockReport(shown: Shown, block: Block): Report | undefined {
  if (!Object.hasOwn(reporters, block.type)) return undefined;
  const {block_id, type, styles = {}} = block;
  return {block_id, type, styles, ...reporters[type](block, shown)};
}
