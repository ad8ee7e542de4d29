/** The last script of a session: the next member must not find who was here. */
export const FORGET_SESSION = "localStorage.removeItem('jStorage'); localStorage.removeItem('qnPagePlace');";

/** Begins the names of what was typed in files and is not saved yet. Who typed it follows. */
export const WORDS = 'qnWords ';

/** It goes with a member who leaves. What others could not save yet waits for them. */
export const clearUnsavedTextScript = (memberId: string) =>
  `for (const key of Object.keys(localStorage)) if (key.startsWith(${JSON.stringify(`${WORDS}${memberId} `)})) localStorage.removeItem(key);`;
