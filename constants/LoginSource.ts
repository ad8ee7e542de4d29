/** Maps names to numbers and numbers to names. */
export const LoginSource = {
  _DEFAULT: 0,
  _ADD_SECURITY_NUMBER: 1,
  0: '_DEFAULT',
  1: '_ADD_SECURITY_NUMBER',
} as const;

export type LoginSource = 0 | 1;
