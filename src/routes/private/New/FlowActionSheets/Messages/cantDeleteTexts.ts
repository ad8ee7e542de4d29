/** The reason why a block, or the page that contains it, can't be deleted. */
export interface CantDeleteData {
  isPage?: boolean;
  /** The invoice has a payment that was already made. */
  isInvoice?: boolean;
  /** The contract is signed. */
  isContract?: boolean;
}

export function cantDeleteTexts({isPage, isInvoice, isContract}: CantDeleteData) {
  if (isInvoice) {
    return {
      title: `Can’t delete an invoice ${isPage ? 'page ' : ''}that has a paid payment`,
      text: 'If you’d like to cancel upcoming payments, you may deleting that specific payment using the three dots near the payment.',
    };
  }
  if (!isContract) return {title: '', text: ''};
  return {
    title: `Can’t delete ${isPage ? 'page with ' : ''}contract`,
    text: 'A signed contract is a legally-binding agreement and cannot be deleted.',
  };
}
