export const IS_NEST_THERE = true;
