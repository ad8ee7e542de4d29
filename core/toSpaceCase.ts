/** The words of a name: "pageLoad_time" as "page load time". */
export const toSpaceCase = (name: string | null | undefined) =>
  (name ?? '')
    .replace(/(?!^)[A-Z]/g, '_$&')
    .replaceAll('_', ' ')
    .replace('  ', ' ')
    .toLowerCase();
