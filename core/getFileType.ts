/** The extension of a file name. Without a dot, this is the whole name. */
export const getFileType = (name: string) => name.split('.').at(-1) ?? '';
