/*
 * Defines the verification purposes once, as values and as a type of the same name.
 */
import type {ValueOf} from '@/constants/ValueOf';

export const TwoFactorPurpose = {LOGIN: 'login', FINANCE: 'finance'} as const;

export type TwoFactorPurpose = ValueOf<typeof TwoFactorPurpose>;
