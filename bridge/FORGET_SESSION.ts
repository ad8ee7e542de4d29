/** The last script of a session: the next member must not find who was here. */
export const FORGET_SESSION = "localStorage.removeItem('jStorage'); localStorage.removeItem('qnPagePlace');";

/** Begins the names of what was typed in files and is not saved yet. */
export const WORDS = 'qnWords ';

/** It goes with a member who leaves. */
export const FORGET_WORDS = `for (const key of Object.keys(localStorage)) if (key.startsWith('${WORDS}')) localStorage.removeItem(key);`;
