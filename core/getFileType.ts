/** What follows the last dot of a file's name. Without a dot it is the whole name. */
export const getFileType = (name: string) => name.split('.').at(-1) ?? '';
