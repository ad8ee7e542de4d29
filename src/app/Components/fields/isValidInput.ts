import {emailError} from '@/controllers/Login/emailError';

export const INPUT_TYPES = {
  EMAIL: 'email',
  FREE_TEXT: 'freeText',
  NUMBER: 'number',
  PASSWORD: 'password',
  PHONE: 'phone',
  NUMBER_AND_PUNCTUATION: 'numbers-and-punctuation',
} as const;

export interface InputRules {
  type?: (typeof INPUT_TYPES)[keyof typeof INPUT_TYPES];
  /** Checked before the rule of the type. */
  extraValidation?(value: unknown): boolean;
  /** 0 means that there is no limit. */
  maxValue?: number;
}

/** In US phone numbers, the area code and the three digits after it never start with 0 or 1. */
const PHONE_NUMBER = /^1?([2-9]\d{2}){2}\d{4}$/;

export function isValidInput(value: unknown, {type, extraValidation, maxValue}: InputRules) {
  if (extraValidation && !extraValidation(value)) return false;
  const text = String(value ?? '');
  switch (type) {
    case INPUT_TYPES.EMAIL:
      return typeof value === 'string' && !emailError(value);
    case INPUT_TYPES.PASSWORD:
      return text !== '';
    case INPUT_TYPES.NUMBER:
      return !(maxValue && Number.parseInt(text, 10) > maxValue);
    case INPUT_TYPES.PHONE:
      return PHONE_NUMBER.test(text.replace(/\D/g, ''));
    default:
      return true;
  }
}
