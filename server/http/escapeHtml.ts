const SIGNS: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;'};

/** Makes text that a user has typed safe to insert into HTML. */
export const escapeHtml = (text: string) => text.replace(/[&<>"']/g, sign => SIGNS[sign]);
