import type {ContactFields} from '@/controllers/Contacts/contactForm';
import type {ContactHit} from '@/controllers/Projects/attachUser';
import type {EveryKey} from '@/core/EveryKey';

export type Client = ContactHit | ContactFields;

/** Returns the client's data for the request that creates a project. In a search result, the data is in `orig`. */
export function clientOf(client: Client) {
  const person = ('orig' in client && client.orig) || (client as ContactFields);
  const {fullName, email, phoneNumber, address, notes, company} = person;
  const text = (value?: string | null) => value ?? undefined;
  return {
    fullName: text(fullName),
    email: text(email),
    phoneNumber: text(phoneNumber),
    address: text(address),
    notes: text(notes),
    company,
  } satisfies EveryKey<Omit<ContactFields, 'id' | 'systemUserType' | 'isClient'>>;
}
