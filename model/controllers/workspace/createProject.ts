import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {ERateAppTriggers} from '@/constants/ERateAppTriggers';
import {AppEventBus} from '@/core/AppEventBus';
import {attempt} from '@/core/attempt';
import {DateFormats} from '@/core/DateFormats';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmWorkspaceManager} from '@/model/entities/NonRealmWorkspaceManager';
import {WorkspaceService} from '@/model/services/WorkspaceService';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {features} from '../features';
import {PipelineStagesController} from '../PipelineStagesController';
import {tellFailure} from '../tellFailure';
import {WorkspaceSortingController} from '../WorkspaceSortingController';

/** `fields` have the server's names. */
export type Creation = {data: {fields: object; analytics?: Record<string, unknown>}};

type NewProject = {
  eventDate?: string;
  eventEndDate?: string;
  eventName?: string;
  eventTimeStart?: string;
  eventTimeEnd?: string;
  eventTimezone?: string;
  eventType?: string;
  leadSource?: string;
  fullName?: string;
  email?: string;
  phoneNumber?: string;
  address?: string;
  notes?: string;
  company?: unknown;
};

/** Resolves with the new project's id, and with nothing when there is no project. */
export function createProject(project: NewProject) {
  const fields = {
    event_date: DateFormats.formatDate3(project.eventDate),
    event_end_date: DateFormats.formatDate3(project.eventEndDate),
    event_name: project.eventName,
    event_time_end: project.eventTimeEnd,
    event_time_start: project.eventTimeStart,
    event_timezone: project.eventTimezone,
    event_type: project.eventType,
    lead_source: project.leadSource,
    full_name: project.fullName,
    email: project.email,
    phone_number: project.phoneNumber,
    address: project.address,
    notes: project.notes,
    company: project.company,
  };
  return _createProject({data: {fields}});
}

export async function _createProject(creation: Creation): Promise<string | undefined> {
  LoadingViewController.instance.showLoading({title: 'Creating a new project', layout: 'B'});
  let record: RawRecord & {_id: string};
  try {
    record = await WorkspaceService.serverCreateInquiry(creation.data.fields);
  } catch (error) {
    Log.log('Failed creating project', error);
    void AppEventBus.asyncEmit(EVENT.WORKFLOW.PROJECT.CREATION._FAILURE);
    LoadingViewController.instance.dismissLoading();
    tellFailure(error, 'Failed creating project', () => _createProject(creation));
    return undefined;
  }
  await store(record);
  void finish(record._id, creation);
  return record._id;
}

/** The screen of the new project looks it up as soon as it knows the id. */
async function store(record: RawRecord) {
  const merge = () => WorkspaceSortingController.handleResultArray([record], []);
  const keep = () => NonRealmWorkspaceManager.instance.createOrUpdateEntityNew(undefined, record);
  if (!(await attempt('Merging the new project', merge))) await attempt('Keeping the new project', keep);
}

async function finish(workspaceId: string, {data}: Creation) {
  await attempt('The stages after a new project', PipelineStagesController.updatePipelineStages);
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._SUCCESS, 'save_inquiry', data.analytics);
  LoadingViewController.instance.dismissLoading();
  void AppEventBus.asyncEmit(
    EVENT.WORKFLOW.PROJECT.CREATION._SUCCESS,
    NonRealmWorkspaceManager.instance.getById(workspaceId),
  );
  void AppEventBus.asyncEmit(EVENT.PIPELINE._UPDATED, {goTo: 0});
  features.rateApp.onTriggerInitiated(ERateAppTriggers.ProjectCreated);
}
