import {LoginSource} from '@/constants/LoginSource';
import {rootStore} from '@/stores/rootStore';

/** Whether a member who is already logged in logs in again, to add a security phone number. */
export const isAddSecurityNumberSession = () =>
  rootStore.sessionStore.loginSessionSource === LoginSource._ADD_SECURITY_NUMBER;
