import type {Records} from '../storage/Records';
import {seedBank} from './bank';
import {seedCalendar} from './calendar';
import {seedClassicFiles} from './classicFiles';
import {seedCommunity} from './community';
import {seedCompanies} from './companies';
import {seedContacts} from './contacts';
import {seedGallery} from './gallery';
import {seedGardenWedding} from './gardenWedding';
import {seedHollisAndJune} from './hollisAndJune';
import {seedInquiries} from './inquiries';
import {seedLibrary} from './library';
import {seedManyFiles} from './manyFiles';
import {seedNotifications} from './notifications';
import {seedPeople} from './people';
import {seedProjects} from './projects';
import {seedSmartFiles} from './smartFiles';
import {seedTasks} from './tasks';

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
  seedGallery,
  seedLibrary,
  seedSmartFiles,
  seedGardenWedding,
  seedManyFiles,
  seedClassicFiles,
  seedBank,
  seedTasks,
  seedCalendar,
  seedNotifications,
  seedCommunity,
];

/** Replaces everything with the demo company as it stands today. */
export function seed(records: Records, options: SeedOptions) {
  records.together(() => {
    records.clear();
    for (const area of areas) area(records, options);
  });
}
