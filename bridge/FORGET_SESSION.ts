/** The last script of a session: the next member must not find who was here. */
export const FORGET_SESSION = "localStorage.removeItem('jStorage'); localStorage.removeItem('qnPagePlace');";

/** What was typed in files and is not saved yet goes with a member who leaves. */
export const FORGET_WORDS =
  "for (const key of Object.keys(localStorage)) if (key.startsWith('qnWords ')) localStorage.removeItem(key);";
