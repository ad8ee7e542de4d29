import {rootStore} from '@/stores/rootStore';

/** The phone number to which the server sends security codes, in the format in which the server returns it. */
export const SecurityNumberData = {
  getPhoneNumberForTwoFactorAuth: () => rootStore.userStore.phoneNumberForTwoFactorAuth,
  setPhoneNumberForTwoFactorAuth: (value: string) => rootStore.userStore.setPhoneNumberForTwoFactorAuth(value),
};
