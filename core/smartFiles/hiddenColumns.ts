/*
 * Chooses the title and description that explain a hidden invoice column. The descriptions end
 * with "go to " and a space, so that more text can follow.
 */
import {InvoiceHiddenTypes} from '@/constants/InvoiceEnums';

const texts: Record<string, {title: string; description: string}> = {
  [InvoiceHiddenTypes.ServiceUnit]: {title: 'Unhide unit?', description: 'To unhide, go to '},
  [InvoiceHiddenTypes.ServiceImage]: {
    title: 'Show the image?',
    description: 'To activate the image toggle, go to ',
  },
  [InvoiceHiddenTypes.ServiceQuantityAndPrice]: {
    title: 'Unhide quantity & price?',
    description: 'Quantity & unit price, even if hidden, are reflected in the service price. To unhide, go to ',
  },
};

/** Explains why a column of an invoice can't be tapped, and how to show it. */
export function getGoToInvoiceDisplayTexts(hiddenType: string, taxName = '') {
  // The tax text is built per call because it contains taxName. An unlisted type gets two empty
  // texts, so callers can read both fields without a check.
  if (hiddenType !== InvoiceHiddenTypes.ServiceTax) return texts[hiddenType] ?? {title: '', description: ''};
  return {
    title: 'Unhide the tax?',
    description: `Tax, even if hidden, is reflected in the total price. To unhide ${taxName}, go to `,
  };
}
