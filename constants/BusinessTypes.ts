/**
 * Lists the legal forms of a business as strings of mixed style, from 'personal' to
 * 'LLC-Partnership-Corp'; match them exactly, without changing case.
 */
export const BusinessTypes = {
  INDIVIDUAL: 'Individual',
  PERSONAL: 'personal',
  BUSINESS: 'business',
  CORP: 'LLC-Partnership-Corp',
  SOLE_PROPRIETORSHIP: 'Sole proprietor',
} as const;
