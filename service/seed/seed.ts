import type {Records} from '../storage/Records';
import {seedCompanies} from './companies';
import {seedPeople} from './people';

export type SeedOptions = {
  /** How many projects the studio gets besides those that the demo describes. */
  projects: number;
};

/** Each fills one area; a later one may lean on those before it. */
const areas: ((records: Records, options: SeedOptions) => void)[] = [seedCompanies, seedPeople];

/** Replaces everything with the demo company as it stands today. */
export function seed(records: Records, options: SeedOptions) {
  records.together(() => {
    records.clear();
    for (const area of areas) area(records, options);
  });
}
