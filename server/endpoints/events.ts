/*
 * Reads and changes the event that is embedded in a project, together with its private notes. A
 * request names an event id, which is first resolved to the project that holds it, and the access
 * check on that project comes before any write. Changes are built as a partial event, spread over
 * the held one and saved through `touchProject`. If the event date has moved, `followProjectDate`
 * runs after the save.
 */
import {dayFrom} from '../http/dayFrom';
import {type Call, forMembers} from '../http/endpoints';
import {notFound} from '../http/HttpError';
import {Input, type Json} from '../http/Input';
import {followProjectDate} from '../records/followProjectDate';
import {imageFrom} from '../records/images';
import {eventResponse, projectSummary} from '../records/projectResponse';
import {type CustomField, type Event, type Note, type Project, projects, touchProject} from '../records/projects';
import {newId} from '../storage/ids';
import {ownProjectFor, projectFor} from './access';

const TEXTS = [
  'event_name',
  'event_type',
  'event_time_start',
  'event_time_end',
  'event_timezone',
  'event_location',
  'event_details',
  'event_venue_name',
  'event_budget',
  'event_guests',
  'event_services',
  'how_client_hear_about',
  'lead_source',
  'lead_source_open_text',
] as const;

export function eventChanges(input: Input): Partial<Event> {
  // A date that the input lacks is left out of the result, so the held one survives the spread in
  // `change`. A date sent as null is kept as a key and clears the old day.
  const days = (['event_date', 'event_end_date'] as const).filter(key => input.has(key));
  return {
    ...input.changes(...TEXTS),
    ...Object.fromEntries(days.map(key => [key, dayFrom(input.textOr(key, null))])),
  };
}

const projectIdOf = ({records, params}: Call) => {
  const project = records.first(projects, {'event._id': params.event});
  if (!project) throw notFound('This project');
  return project._id;
};

const readable = (call: Call) => projectFor(call, projectIdOf(call));
const changeable = (call: Call) => ownProjectFor(call, projectIdOf(call));

/**
 * The held fields decide the ids and the order: a change with an unknown `_id` is ignored, and
 * only `value` can be replaced.
 */
const fieldsWith = (held: CustomField[], changes: Json[]) =>
  held.map(field => {
    const change = changes.find(({_id}) => _id === field._id);
    return change ? {...field, value: new Input(change).textOr('value', '')} : field;
  });

function change(call: Call, changes: Partial<Event>) {
  const held = changeable(call);
  const project = touchProject(call.records, held, {event: {...held.event, ...changes}});
  // `held` still has the day from before the save, so sending the same day again doesn't trigger
  // this.
  if (project.event.event_date !== held.event.event_date) followProjectDate(call.records, project);
  return eventResponse(call, project);
}

/**
 * `changed` returns the complete new list. If it throws, nothing has been saved yet.
 */
function changeNotes(call: Call, changed: (notes: Note[], project: Project) => Note[]) {
  const project = changeable(call);
  const private_notes = changed(project.event.private_notes, project);
  touchProject(call.records, project, {event: {...project.event, private_notes}});
  return {_id: project.event._id, private_notes};
}

export const eventEndpoints = forMembers({
  'GET events/:event/details': call => {
    const project = readable(call);
    return {...eventResponse(call, project), workspaces: [projectSummary(call, project)]};
  },
  'PUT events/:event': call => {
    const {event} = changeable(call);
    // The list replaces the held one as a whole, so it must also contain the fields that the
    // request doesn't mention.
    const custom_project_fields = fieldsWith(event.custom_project_fields, call.input.list('custom_project_fields'));
    return change(call, {...eventChanges(call.input), custom_project_fields});
  },
  'PUT events/:event/image': call => change(call, {event_image: imageFrom(call.input.record('event_image'))}),

  'POST events/:event/company_notes': call =>
    changeNotes(call, (notes, {company_id}) => [
      ...notes,
      {_id: newId(), company_id, text: call.input.textOr('notes', ''), created_at: new Date().toISOString()},
    ]),
  'PUT events/:event/company_notes': call => {
    const id = call.input.text('note_id');
    const text = call.input.textOr('notes', '');
    return changeNotes(call, notes => {
      if (!notes.some(({_id}) => _id === id)) throw notFound('This note');
      return notes.map(note => (note._id === id ? {...note, text} : note));
    });
  },
  'DELETE events/:event/company_notes/:note': call => {
    // An id that matches no note leaves the list as it was, and the answer is the same.
    changeNotes(call, notes => notes.filter(({_id}) => _id !== call.params.note));
    return {};
  },
});
