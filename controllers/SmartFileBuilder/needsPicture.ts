import type {ReportedBlock} from '@/bridge/PageReports';
import {withPendingChanges} from '@/bridge/pendingChanges';
import {TBlockType} from '@/constants/BlockEnums';

const PICTURES: readonly unknown[] = [TBlockType.ImageBlock, TBlockType.InvoiceServiceItemImageBlock];

/** Whether the block itself is a picture. Other blocks may have a background picture. */
export const isPicture = ({type}: ReportedBlock) => PICTURES.includes(type);

/** An image that was just chosen counts, even if the page hasn't reported it yet. */
export const needsPicture = (block: ReportedBlock) => isPicture(block) && !withPendingChanges(block).image?.url;
