/*
 * Creates classic files inside projects, either in a project that exists or together with a new
 * one. Each route settles the project and the file type first and then hands both to createFile,
 * which starts from a copy or a blank draft and stores the result. The routes that also create a
 * project wrap both writes in records.together and answer with the two ids.
 */
import {type Call, forMembers} from '../http/endpoints';
import {badRequest} from '../http/HttpError';
import type {Input} from '../http/Input';
import {classicFileResponse} from '../records/classicFileResponse';
import {type ClassicFileType, classicFiles} from '../records/classicFiles';
import {firstClientOf} from '../records/clients';
import {imageFrom} from '../records/images';
import {blankClassicCopy, newClassicFile} from '../records/newClassicFile';
import type {Project} from '../records/projects';
import {ownProjectFor} from './access';
import {ownClassicFileFor} from './classicFiles';
import {createProject} from './projects';

/**
 * The keys are the accepted file types, and the values are the words used in titles: an agreement
 * for "Example project" is called "Example project contract".
 */
const KINDS: Record<ClassicFileType, string> = {
  proposal: 'proposal',
  invoice: 'invoice',
  agreement: 'contract',
  questionnaire: 'questionnaire',
  brochure: 'brochure',
  timeline: 'timeline',
};

const typeFrom = (text: string) => {
  // Looks at own keys only, so a text such as "toString", which every object inherits, is refused
  // as well.
  if (!Object.hasOwn(KINDS, text)) throw badRequest(`There is no file of type "${text}".`);
  return text as ClassicFileType;
};

/** Only the title of a template is copied, because the title of another file may contain the name of its project. */
function createFile(call: Call, project: Project, file_type: ClassicFileType) {
  const {records, caller, input} = call;
  const template = input.textOr('template_id', '');
  // A template wins if both ids are sent. With neither, the file starts blank.
  const source = template || input.textOr('base_file_id', '');
  const file_title = `${project.event.event_name} ${KINDS[file_type]}`;
  const draft = source
    ? blankClassicCopy(ownClassicFileFor(call, source), project)
    : newClassicFile({company_id: project.company_id, owner_id: caller._id, file_type, file_title});
  const image = input.has('image_params') ? imageFrom(input.record('image_params')) : undefined;
  // An image goes into the first version, and the stored file then has that version alone. Without
  // an image the draft's versions stay as they are.
  const [version] = draft.versions;
  // The draft is spread first so that the fields below replace what a copied file brought along,
  // such as its owner and project. A project without clients leaves bill_to_id null.
  return records.put(classicFiles, {
    ...draft,
    file_title: template ? draft.file_title : file_title,
    company_id: project.company_id,
    owner_id: caller._id,
    couple_card_id: project._id,
    bill_to_id: firstClientOf(records, {workspace_id: project._id})?._id ?? null,
    versions: image ? [{...version, content: {...version.content, workspace_file_image: image}}] : draft.versions,
  });
}

/** The app sends the time zone in lower case, and the company's type as the event type, which is ignored. */
export function createProjectFor(call: Call, event: Input) {
  // For example, "europe/paris" becomes "EUROPE/PARIS", and a missing time zone becomes null.
  const event_timezone = event.textOr('timezone', '').toUpperCase() || null;
  const type = event.textOr('event_type', null);
  // If a company of type "florist" sends "florist", the project gets no event type, while
  // "wedding" would be kept.
  const event_type = type === call.company.company_type ? null : type;
  return createProject(call, event.with({event_timezone, event_type}));
}

export const newFileEndpoints = forMembers({
  'POST workspaces/:project/workspace_files': call => {
    const file = createFile(call, ownProjectFor(call), typeFrom(call.input.text('file_type')));
    return classicFileResponse(call.records, file);
  },
  'POST events/file/:type': call =>
    call.records.together(() => {
      // The type is checked before the project is created, so an unknown type in the path creates
      // nothing.
      const type = typeFrom(call.params.type);
      const project = createProjectFor(call, call.input.within('event'));
      return {workspace_id: project._id, workspace_file_id: createFile(call, project, type)._id};
    }),
  'POST users/:user/create_example_proposal': call =>
    call.records.together(() => {
      // The fixed name replaces any event_name that was sent, and it also becomes the start of the
      // proposal's title.
      const project = createProjectFor(call, call.input.with({event_name: 'Example project'}));
      return {workspace_id: project._id, workspace_file_id: createFile(call, project, 'proposal')._id};
    }),
});
