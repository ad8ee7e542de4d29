export const LoginSource = {_DEFAULT: 0, _ADD_SECURITY_NUMBER: 1} as const;
