import {DEFINED_CONTACT_FORM_FIELDS} from '@/constants/AppConstants/DEFINED_CONTACT_FORM_FIELDS';
import {parseDate} from '@/core/date/parseDate';
import {always, derived, type Field, many, one, whenNotNull, whenPresent, whenTruthy} from './base/fields';
import type {RawRecord} from './base/RawRecord';
import {readRaw} from './base/readRaw';
import type {NonRealmAsset} from './NonRealmAsset';
import {NonRealmAssetManager} from './NonRealmAssetManager';
import {NonRealmContactFormField} from './NonRealmContactFormField';
import type {NonRealmEvent} from './NonRealmEvent';
import {NonRealmEventManager} from './NonRealmEventManager';
import type {NonRealmFeed} from './NonRealmFeed';
import type {NonRealmFlow} from './NonRealmFlow';
import {NonRealmFlowsManager} from './NonRealmFlowsManager';
import type {NonRealmUser} from './NonRealmUser';
import {NonRealmUserManager} from './NonRealmUserManager';
import type {NonRealmWorkspaceFile} from './NonRealmWorkspaceFile';
import {NonRealmWorkspaceFileManager} from './NonRealmWorkspaceFileManager';
import {withFirstNames} from './withFirstNames';

/**
 * Either list can be missing or null, and `fileAttachments` treats both cases as empty.
 */
type Attachments = {images?: RawRecord[] | null; files?: RawRecord[] | null};

const people = (): Field<NonRealmUser[] | undefined> => ({
  takes: 'truthy',
  // Names are filled in before the manager sees the records: an email that starts with "anna"
  // gives the first name "an". People without a first name also move to the end, so the order can
  // differ from the server's.
  upsert: (sent: RawRecord[]) => NonRealmUserManager.instance.createOrUpdateEntitiesNew(withFirstNames(sent)),
});

const isKnownQuestion = (answer: RawRecord) =>
  (DEFINED_CONTACT_FORM_FIELDS as readonly unknown[]).includes(readRaw(answer, 'dataKey'));

/** The client's answers on the contact form: either to the questions that every form has, or to all others. */
const answers = (isKnown: boolean) =>
  whenTruthy({
    from: 'newLeadData',
    // Checks the whole list before it is split, so one of the two fields can still end up empty.
    only: (sent: RawRecord[]) => sent.length > 0,
    // With three answers, two of them to known questions, `answers(true)` gives two and
    // `answers(false)` gives one. Together they cover each answer exactly once.
    as: (sent: RawRecord[]) =>
      sent.filter(answer => isKnownQuestion(answer) === isKnown).map(answer => new NonRealmContactFormField(answer)),
  });

export const workspaceFields = {
  id: always<string>(),
  createdAt: whenTruthy({as: parseDate}),
  /** How the project was created, such as "vendor_mobile". */
  workspaceSource: whenTruthy<string>(),
  inquirerId: whenTruthy<string>(),
  creator: one<NonRealmUser>(() => NonRealmUserManager.instance),
  creatorCompanyId: whenTruthy<string>(),
  members: people(),
  deletedMembers: people(),
  /** They can be clients in other projects. Missing in older responses. */
  collaboratorIds: whenTruthy<string[]>(),

  /** "hidden" if the project has no stage. */
  stageId: derived<string>(),
  untracked: whenPresent({from: 'workspacePipelineData.disableTracking', as: (value: unknown) => value === true}),
  isArchived: whenNotNull<boolean>(),

  event: one<NonRealmEvent>(() => NonRealmEventManager.instance),
  eventLastActivityDate: whenTruthy({
    from: 'event.lastActivityDate',
    // If `parseDate` gives nothing for the text, the current time is used, so the project looks as
    // if it was active just now.
    as: (text: string) => parseDate(text) ?? new Date(),
  }),
  knownContactFormFields: answers(true),
  customContactFormFields: answers(false),

  feed: derived<NonRealmFeed>(),
  workspaceFiles: many<NonRealmWorkspaceFile>(() => NonRealmWorkspaceFileManager.instance),
  flows: many<NonRealmFlow>(() => NonRealmFlowsManager.instance),
  fileAttachments: {
    takes: 'truthy',
    from: 'attachments',
    // Default values in the parameter would only replace undefined, so `??` is needed for null.
    // Images come before files in the joined list.
    upsert: ({images, files}: Attachments) =>
      NonRealmAssetManager.instance.createOrUpdateEntitiesNew([...(images ?? []), ...(files ?? [])]),
  } as Field<NonRealmAsset[] | undefined>,
};
