/*
 * Records a visitor's message as a project, an inquiry and a feed item, and notifies the company's
 * owner. The visitor is settled first, so a malformed email address is refused before anything is
 * stored. The project comes next, because the other records refer to its id. Bookings also use
 * visitorFrom on its own.
 */
import {addPersonNamed} from '../../endpoints/contacts';
import {badRequest} from '../../http/HttpError';
import {Input} from '../../http/Input';
import type {Company} from '../../records/companies';
import {addContact, contactWith, findPerson} from '../../records/contacts';
import {addFeedItem} from '../../records/feedItems';
import {inquiries} from '../../records/inquiries';
import {newProject} from '../../records/newProject';
import {notify} from '../../records/notifications';
import {type Project, projects} from '../../records/projects';
import {stages} from '../../records/stages';
import {newId} from '../../storage/ids';
import type {Records} from '../../storage/Records';
import {checkLength} from '../checkLength';

const MAX_NAME_LENGTH = 100;

/** If the business knows the visitor, they keep their name, whatever they have typed. */
export function visitorFrom(records: Records, input: Input, company_id: string) {
  const full_name = checkLength(input.text('full_name'), 'Your name', MAX_NAME_LENGTH);
  // In lower case, the same address typed in another way still leads to the same person.
  const email = input.text('email').toLowerCase();
  // Asks only for one @ with a dot somewhere after it, text around both, and no spaces.
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) throw badRequest('Please enter a valid email address.');

  const user = findPerson(records, company_id, email) ?? addPersonNamed(records, new Input({full_name, email}));
  // Members of the company and existing contacts are both known, so neither is added as a contact
  // again.
  const isKnown = user.company_ids.includes(company_id) || contactWith(records, company_id, user._id);
  if (!isKnown) addContact(records, {company_id, client_id: user._id});
  return {user, full_name, email};
}

interface Sent {
  company: Company;
  input: Input;
  questions: {question: string; answer: string}[];
  source: Project['workspace_source'];
  /** The member that the visitor wants to meet. They get another notification. */
  member_id?: string;
  /** The notification for the owner, which also contains the visitor's name. */
  notice: {type: string; facts?: object};
}

export function receiveInquiry(records: Records, {company, input, questions, source, member_id, notice}: Sent) {
  const {user, full_name, email} = visitorFrom(records, input, company._id);
  // Name and email must stay in front: the project's data_key is chosen by position. Index 0 gives
  // full_name, 1 gives email, and the first further question becomes question_2.
  const answers = [{question: 'Your name', answer: full_name}, {question: 'Email', answer: email}, ...questions];
  // The set removes repeated members, as when no member_id is given or it is the owner's. A
  // company without a first stage gets an empty stage_id.
  const project = records.put(
    projects,
    newProject({
      company_id: company._id,
      creator_id: company.owner_id,
      stage_id: records.first(stages, {company_id: company._id, order: 0})?._id ?? '',
      member_ids: [...new Set([company.owner_id, member_id ?? company.owner_id, user._id])],
      inquirer_id: user._id,
      workspace_source: source,
      new_lead_data: answers.map(({question, answer}, index) => ({
        _id: newId(),
        data_key: ['full_name', 'email'][index] ?? `question_${index}`,
        text: question,
        value: answer,
      })),
      event: {event_name: full_name},
    }),
  );
  records.put(inquiries, {
    _id: newId(),
    project_id: project._id,
    questions: answers,
    submission_date: new Date().toISOString(),
    auto_suggestion: null,
  });
  addFeedItem(records, project, {type: 'new_inquiry', sender_id: user._id, data: {full_name, project_date: null}});
  // An owner whom the visitor wants to meet is notified by the caller instead. This has to stay
  // below the stored records, which are needed in either case.
  if (member_id === company.owner_id) return project;
  notify(records, {
    user_id: company.owner_id,
    company_id: company._id,
    type: notice.type,
    mobile_data: {
      full_name,
      client_name: full_name,
      project_name: full_name,
      workspace_id: project._id,
      ...notice.facts,
    },
  });
  return project;
}
