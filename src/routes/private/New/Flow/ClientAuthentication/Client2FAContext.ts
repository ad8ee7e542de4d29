/*
 * Shares the state and the actions of the security sheet with its pages, and throws if a page is
 * rendered outside of the provider.
 */
import {createContext, useContext} from 'react';

interface Client2FA {
  flowId: string;
  isOn: boolean;
  isLoading: boolean;
  save(isOn: boolean): Promise<void>;
  goToConsent(): void;
  goBack(): void;
}

export const Client2FAContext = createContext<Client2FA | undefined>(undefined);

export function useClient2FA() {
  const client2FA = useContext(Client2FAContext);
  if (!client2FA) throw new Error('A page of the security settings stands outside of their sheet');
  return client2FA;
}
