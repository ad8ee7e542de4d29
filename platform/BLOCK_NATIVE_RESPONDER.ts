/**
 * Views that follow the finger return this from `onResponderGrant`. Otherwise native scroll views and sheets take over
 * the touch as soon as the finger moves in the direction in which they scroll.
 */
export const BLOCK_NATIVE_RESPONDER = true;
