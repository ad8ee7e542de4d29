/** The server's name for one of the app's: `firstName` is "first_name". */
export const toSnakeCase = (name: string) => name.replace(/[A-Z]+/g, capitals => `_${capitals.toLowerCase()}`);
