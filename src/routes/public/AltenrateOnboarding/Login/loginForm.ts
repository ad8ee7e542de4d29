import type {FieldErrors, Resolver} from 'react-hook-form';

export interface LoginForm {
  email: string;
  password: string;
}

const ADDRESS = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

function emailError(email: string) {
  if (!email) return 'Check you entered the email address correctly and try again.';
  return ADDRESS.test(email) ? undefined : 'Invalid email address';
}

const passwordError = (password: string) => (password ? undefined : 'Please fill in your password');

export const formValidation: Resolver<LoginForm> = values => {
  const messages = {email: emailError(values.email), password: passwordError(values.password)};
  const errors: FieldErrors<LoginForm> = Object.fromEntries(
    Object.entries(messages).flatMap(([name, message]) => (message ? [[name, {type: 'validate', message}]] : [])),
  );
  return Object.keys(errors).length ? {values: {}, errors} : {values, errors: {}};
};
