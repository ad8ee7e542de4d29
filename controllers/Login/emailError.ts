const ADDRESS = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

/** The error message for an email address that isn't valid. */
export function emailError(email: string) {
  if (!email) return 'Check you entered the email address correctly and try again.';
  return ADDRESS.test(email) ? undefined : 'Invalid email address';
}
