/*
 * Builds the title and text shown when a recap cannot be inserted into a contract. The advice to
 * move the contract is shared by both kinds and names the last page with services.
 */
import type {ReportedPage} from '@/bridge/PageReports';
import {EntityUINames} from '@/constants/EntityUINames';

/** The number of the last page with a selection of services, starting with 1. Returns 0 if there is none. */
const getLastServicePageNum = (pages: readonly ReportedPage[]) =>
  pages.findLastIndex(page => page.isServiceSelectionContainerBlock) + 1;

/**
 * With services on pages 2 and 4, the last index found is 3, so the text names page 4.
 */
const moveBehind = (pages: readonly ReportedPage[]) =>
  `Try moving the contract after your service blocks on page ${getLastServicePageNum(pages)}.`;

export const recapRefusals = {
  // Without an invoice the pages play no part, as moving the contract would not help.
  payments: (pages: readonly ReportedPage[], hasInvoice: boolean) => ({
    title: 'We can’t insert a recap of payments',
    text: hasInvoice
      ? `This is because your client service selections come after this page and payment amounts depend on the selection.\n\n${moveBehind(pages)}`
      : `You don’t have an invoice in this ${EntityUINames.FILE_SINGLE} so we can’t add a payment recap.\n\nYou may adc an Invoice block, customize the payment plan an then add your payment recap to this contract.`,
  }),
  services: (pages: readonly ReportedPage[]) => ({
    title: 'We can’t insert a recap of services',
    text: `This is because client service selections come after this page.\n\n${moveBehind(pages)}`,
  }),
};
