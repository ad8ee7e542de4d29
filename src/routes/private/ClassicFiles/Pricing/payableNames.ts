import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {FILE_KINDS} from '@/controllers/ClassicFiles/fileKinds';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';

export interface PayableScreenProps {
  componentId: string;
  data: {getFile(): NonRealmWorkspaceFile};
}

const PROPOSAL = {type: 'proposal', ...FILE_KINDS.proposal, pages: ANALYTICS_PAGES.PROPOSAL} as const;
const INVOICE = {type: 'invoice', ...FILE_KINDS.invoice, pages: ANALYTICS_PAGES.INVOICE} as const;

/** Proposals and invoices use the same screens, but with different names for the buttons and in the analytics. */
export const payableNames = (file?: {type?: string}) => (file?.type === 'proposal' ? PROPOSAL : INVOICE);
