/**
 * Escapes in a single pass, so the inserted ampersands aren't escaped again.
 */
const references: Record<string, string> = {'&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;'};

export const escapeHTML = (text: string) => text.replace(/[&<>"']/g, character => references[character]);
