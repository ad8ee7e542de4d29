const FIELDS = ['fullName', 'email', 'phoneNumber', 'address', 'notes', 'company'] as const;

type Client = {[Name in (typeof FIELDS)[number]]?: string};

/** What a project is told of its client. A hit of the search keeps the whole person under `orig`. */
export function clientOf(contact: Client & {orig?: Client}): Client {
  return Object.fromEntries(FIELDS.map(name => [name, contact[name] || contact.orig?.[name]]));
}
