/*
 * Measures what storing projects as entities costs compared with a plain conversion of keys. Each
 * round builds new records, empties the entity stores and times both ways on the same records. The
 * result has the median of each way and their ratio.
 */
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {NonRealmModelRegistry} from './entities/base/NonRealmModelRegistry';
import type {RawRecord} from './entities/base/RawRecord';
import {NonRealmWorkspaceManager} from './entities/NonRealmWorkspaceManager';

/**
 * An odd number, so the median is a time that was really measured.
 */
const ROUNDS = 5;

/**
 * People share 100 companies: persons 5 and 105 both have `company 5`.
 */
const person = (index: number): RawRecord => ({
  _id: `person ${index}`,
  first_name: 'Priya',
  last_name: 'Nair',
  full_name: 'Priya Nair',
  email: `${index}@demo.example`,
  system_user_type: 'client',
  is_activated: true,
  phone_number: '2125550123',
  company: {_id: `company ${index % 100}`, company_name: 'Juniper Lane', bank_verification_status: 'completed'},
  profile_image: {_id: `portrait ${index}`, cloudinary_public_id: 'people/priya', width: 400, height: 400},
});

/**
 * Person 0 is in every project, and the other two are new each time: 1 and 2 in project 0, 3 and 4
 * in project 1. So 10,000 projects hold 20,001 different people.
 */
const project = (_: unknown, index: number): RawRecord => ({
  _id: `project ${index}`,
  active_state: true,
  workspace_source: 'manual',
  created_at: '2030-03-01T10:00:00Z',
  workspace_pipeline_data: {disable_tracking: false, current_stage: {stage_id: 'planning'}},
  creator: person(0),
  members: [person(0), person(index * 2 + 1), person(index * 2 + 2)],
  event: {
    _id: `event ${index}`,
    event_name: 'Hollis & June',
    event_date: '2030-06-01',
    event_type: 'Wedding',
    last_activity_date: '2030-03-02T10:00:00Z',
    event_image: {_id: `cover ${index}`, cloudinary_public_id: 'covers/lake'},
  },
});

/**
 * Only measures synchronous work, as a returned promise isn't awaited.
 */
function timeOf(run: () => unknown) {
  const start = performance.now();
  run();
  return performance.now() - start;
}

const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

/** Compares the time to store projects as entities with the time to convert the same records into a plain `Map`. */
export function benchEntities(count = 10_000) {
  const rounds = Array.from({length: ROUNDS}, () => {
    const records = Array.from({length: count}, project);
    // Without this, later rounds would update existing entities instead of creating them.
    NonRealmModelRegistry.instance.clearAll();
    return {
      map: timeOf(() => new Map(records.map(record => [record._id, toCamelCaseKeys(record)]))),
      entities: timeOf(() => NonRealmWorkspaceManager.instance.createOrUpdateEntitiesNew(records)),
    };
  });
  const mapInMs = median(rounds.map(({map}) => map));
  const entitiesInMs = median(rounds.map(({entities}) => entities));
  return {mapInMs, entitiesInMs, ratio: entitiesInMs / mapInMs};
}
