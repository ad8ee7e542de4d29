import type {Records} from '../storage/Records';
import {seedCompanies} from './companies';
import {seedContacts} from './contacts';
import {seedHollisAndJune} from './hollisAndJune';
import {seedInquiries} from './inquiries';
import {seedPeople} from './people';
import {seedProjects} from './projects';

export type SeedOptions = {
  /** How many projects the studio gets besides those that the demo describes. */
  projects: number;
};

/** Each fills one area; a later one may lean on those before it. */
const areas: ((records: Records, options: SeedOptions) => void)[] = [
  seedCompanies,
  seedPeople,
  seedContacts,
  seedProjects,
  seedInquiries,
  seedHollisAndJune,
];

/** Replaces everything with the demo company as it stands today. */
export function seed(records: Records, options: SeedOptions) {
  records.together(() => {
    records.clear();
    for (const area of areas) area(records, options);
  });
}
