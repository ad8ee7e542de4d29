import type {FieldErrors, Resolver} from 'react-hook-form';
import {emailError} from '@/controllers/Login/emailError';

export interface LoginForm {
  email: string;
  password: string;
}

const passwordError = (password: string) => (password ? undefined : 'Please fill in your password');

export const formValidation: Resolver<LoginForm> = values => {
  const messages = {email: emailError(values.email), password: passwordError(values.password)};
  const errors: FieldErrors<LoginForm> = Object.fromEntries(
    Object.entries(messages).flatMap(([name, message]) => (message ? [[name, {type: 'validate', message}]] : [])),
  );
  return Object.keys(errors).length ? {values: {}, errors} : {values, errors: {}};
};
