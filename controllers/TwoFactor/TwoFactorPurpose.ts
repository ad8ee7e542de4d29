import type {ValueOf} from '@/constants/ValueOf';

/** Whom the code screen serves. */
export const TwoFactorPurpose = {LOGIN: 'login', FINANCE: 'finance'} as const;

export type TwoFactorPurpose = ValueOf<typeof TwoFactorPurpose>;
