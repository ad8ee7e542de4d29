/*
 * Checks the login fields: undefined means no error, and any password that isn't empty passes,
 * whatever its length.
 */
import {emailError} from '@/controllers/Login/emailError';
import type {FormErrors} from '@/src/app/Components/fields/useFormState';

export interface LoginForm {
  email: string;
  password: string;
}

export const validate = ({email, password}: LoginForm): FormErrors<LoginForm> => ({
  email: emailError(email),
  password: password ? undefined : 'Please fill in your password',
});
