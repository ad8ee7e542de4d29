/** Whether a text shows nothing, neither words nor pictures. */
export const isBlank = (html: unknown) => !String(html ?? '').replace(/<(?!img)[^>]*>|&nbsp;|\s/g, '');
