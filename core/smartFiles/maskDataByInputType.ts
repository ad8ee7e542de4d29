import {INPUT_TYPES} from '@/constants/DomainConstants/INPUT_TYPES';

/** A number field takes digits alone, and no digit behind a leading zero. */
export const maskDataByInputType = (inputType: string | undefined, text: string) =>
  inputType === INPUT_TYPES._NUMBER ? text.replace(/\D/g, '').replace(/^0\d/, '0') : text;
