/**
 * Numeric answer of someone who is interested; NO_THANKS is 2, so both answers are truthy and have
 * to be compared by value.
 */
export const IM_INTERESTED = 1;
