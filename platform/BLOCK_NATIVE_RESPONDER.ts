/**
 * What `onResponderGrant` answers when the view follows the finger: otherwise a phone's own scroll views and sheets take
 * the finger away as soon as it moves their way.
 */
export const BLOCK_NATIVE_RESPONDER = true;
