import {INPUT_TYPES} from '@/constants/DomainConstants/INPUT_TYPES';

/** A number field accepts only digits, and no digit after a leading zero. */
export const maskDataByInputType = (inputType: string | undefined, text: string) =>
  inputType === INPUT_TYPES._NUMBER ? text.replace(/\D/g, '').replace(/^0\d/, '0') : text;
