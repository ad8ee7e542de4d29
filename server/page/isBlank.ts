/** Whether a text shows neither words nor images. */
export const isBlank = (html: unknown) => !String(html ?? '').replace(/<(?!img)[^>]*>|&nbsp;|\s/g, '');
