/**
 * The hosted page runs this script when a session ends. Without it, the next member would find this member's session
 * there, and the place where they stopped editing.
 */
export const FORGET_SESSION = "localStorage.removeItem('jStorage'); localStorage.removeItem('qnPagePlace');";

/** The localStorage keys of unsaved text in files start with this word. The member's id follows. */
export const WORDS = 'qnWords ';

/** The text of other members stays until they sign in again. */
export const clearUnsavedTextScript = (memberId: string) =>
  `for (const key of Object.keys(localStorage)) if (key.startsWith(${JSON.stringify(`${WORDS}${memberId} `)})) localStorage.removeItem(key);`;
