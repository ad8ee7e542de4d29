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
  /** How many generated projects the studio gets in addition to its usual ones. */
  projects: number;
};

/** Each function creates one part of the demo data, and may use what the functions before it have created. */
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

/** Deletes all records and creates the demo company, with dates relative to today. */
export function seed(records: Records, options: SeedOptions) {
  records.together(() => {
    records.clear();
    for (const area of areas) area(records, options);
  });
}
