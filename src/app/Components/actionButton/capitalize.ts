/**
 * Lower-cases everything after the first character: "SAVE All" becomes "Save all".
 */
export const capitalize = (text = '') => text.charAt(0).toUpperCase() + text.slice(1).toLowerCase();
