import type {FieldErrors, Resolver} from 'react-hook-form';
import {emailError} from '@/controllers/Login/emailError';

export interface AccountForm {
  email: string;
  fullName: string;
  password: string;
}

const LEAST_LETTERS = 8;
const WRONG_ADDRESS = 'Check you entered the email address correctly and try again.';

export const formValidation: Resolver<AccountForm> = values => {
  const messages = {
    email: emailError(values.email) && WRONG_ADDRESS,
    fullName: values.fullName ? undefined : 'Please fill in your full name',
    password: values.password.length < LEAST_LETTERS ? 'Please fill in an 8 character password' : undefined,
  };
  const errors: FieldErrors<AccountForm> = Object.fromEntries(
    Object.entries(messages).flatMap(([name, message]) => (message ? [[name, {type: 'validate', message}]] : [])),
  );
  return Object.keys(errors).length ? {values: {}, errors} : {values, errors: {}};
};
