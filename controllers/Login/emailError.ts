const ADDRESS = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;

export function emailError(email: string) {
  if (!email) return 'Check you entered the email address correctly and try again.';
  return ADDRESS.test(email) ? undefined : 'Invalid email address';
}
