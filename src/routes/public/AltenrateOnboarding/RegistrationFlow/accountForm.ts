import {emailError} from '@/controllers/Login/emailError';
import type {FormErrors} from '@/src/app/Components/fields/useFormState';

export interface AccountForm {
  email: string;
  fullName: string;
  password: string;
}

const MIN_LENGTH = 8;

export const validate = ({email, fullName, password}: AccountForm): FormErrors<AccountForm> => ({
  email: emailError(email) && 'Check you entered the email address correctly and try again.',
  fullName: fullName ? undefined : 'Please fill in your full name',
  password: password.length < MIN_LENGTH ? 'Please fill in an 8 character password' : undefined,
});
