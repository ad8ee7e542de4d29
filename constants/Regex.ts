/**
 * Provides patterns that must match a whole text, as each is anchored at both ends. '12345' fails
 * the six-digit pattern but passes the one-to-six one, and an empty text fails all three. The
 * phone pattern takes digits with an optional leading plus, so spaces and dashes have to be
 * removed first; its group 1 holds the digits without the plus, '15550100' for '+15550100'. No
 * pattern has the `g` flag, so these shared objects keep no position between calls of `test`.
 */
export const Regex = {
  SIX_DIGIT_CODE_REGEX: /^[0-9]{6}$/,
  ONE_TO_SIX_DIGIT_CODE_REGEX: /^[0-9]{1,6}$/,
  PHONE_NUMBER_REGEX: /^\+?(\d+)$/,
} as const;
