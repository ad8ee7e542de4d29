import {LoginSource} from '@/constants/LoginSource';
import {rootStore} from '@/stores/rootStore';

/** Whether a signed-in member signs in once more, because a security phone number is to be added. */
export const isAddSecurityNumberSession = () =>
  rootStore.sessionStore.loginSessionSource === LoginSource._ADD_SECURITY_NUMBER;
