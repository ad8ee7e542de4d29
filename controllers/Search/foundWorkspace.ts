import {CloudinaryConstants} from '@/constants/CloudinaryConstants';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import {NonRealmWorkspace} from '@/model/entities/NonRealmWorkspace';

interface FoundProject {
  workspace?: {id?: string; stage?: {_id: string}};
  event_id?: string;
  event_name?: string;
  event_date?: string;
  event_image?: string;
}

const {BASE_URL} = CloudinaryConstants;

/** The picture's id on the image host: its URL without the version and the file extension. */
function publicIdOf(address?: string) {
  if (!address?.startsWith(BASE_URL)) return undefined;
  return address
    .slice(BASE_URL.length)
    .replace(/^[^/]*\//, '')
    .replace(/\.[^./]*$/, '');
}

/** The project isn't saved in the model, because it lacks most fields. */
export function workspaceOf(properties: object) {
  const {workspace, event_id, event_name, event_date, event_image} = properties as FoundProject;
  if (!workspace?.id) return undefined;

  const publicId = publicIdOf(event_image);
  const raw: RawRecord = {
    ...properties,
    id: workspace.id,
    event: {
      _id: event_id,
      event_name,
      event_date,
      ...(publicId && {event_image: {cloudinary_public_id: publicId}}),
    },
    ...(workspace.stage && {workspace_pipeline_data: {current_stage: {stage_id: workspace.stage._id}}}),
  };
  return NonRealmWorkspace.createEntity(raw);
}
