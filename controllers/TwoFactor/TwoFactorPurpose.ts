/** Whom the code screen serves. */
export const TwoFactorPurpose = {LOGIN: 'login', FINANCE: 'finance'} as const;
