import type {ReportedBlock} from '@/bridge/PageReports';
import {withPendingChanges} from '@/bridge/pendingChanges';
import {TBlockType} from '@/constants/BlockEnums';

const PICTURES: readonly unknown[] = [TBlockType.ImageBlock, TBlockType.InvoiceServiceItemImageBlock];

/** Whether the block is a picture, and not a text that has one behind it. */
export const isPicture = ({type}: ReportedBlock) => PICTURES.includes(type);

/** A picture that was just chosen is there, though the page has not reported it yet. */
export const needsPicture = (block: ReportedBlock) => isPicture(block) && !withPendingChanges(block).image?.url;
