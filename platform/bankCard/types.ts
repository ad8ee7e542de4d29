import type {ComponentType, Ref} from 'react';

export interface BankCardHandle {
  showSensitiveData(): void;
  hideSensitiveData(): void;
}

export type BankCard = ComponentType<{
  ref?: Ref<BankCardHandle>;
  themeUrl: string;
  /** Proves to the bank that the member has entered a phone code. */
  customerToken: string;
  cardId: string;
  last4Digits: string;
  /** Called when the card, or the reason why it can't be shown, is visible. */
  onLoad(): void;
}>;
