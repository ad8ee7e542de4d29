import type {ValueOf} from '@/constants/ValueOf';

/** What the member needs the code for. */
export const TwoFactorPurpose = {LOGIN: 'login', FINANCE: 'finance'} as const;

export type TwoFactorPurpose = ValueOf<typeof TwoFactorPurpose>;
