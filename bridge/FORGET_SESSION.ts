/** The last script of a session: the next member must not find who was here. */
export const FORGET_SESSION = "localStorage.removeItem('jStorage'); localStorage.removeItem('qnPagePlace');";
