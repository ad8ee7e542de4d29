const SIGNS: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;'};

/** Words that somebody typed, safe inside a page. */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, sign => SIGNS[sign]);
