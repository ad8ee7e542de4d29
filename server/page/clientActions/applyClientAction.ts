import {badRequest} from '../../http/HttpError';
import type {Input} from '../../http/Input';
import {clientsOf} from '../../records/clients';
import {overdueEmails, takeBack} from '../../records/emails';
import {feedItems} from '../../records/feedItems';
import {followProgress} from '../../records/progress';
import {isGivenUp, projects, touchProject} from '../../records/projects';
import {isSignedByClient} from '../../records/signers';
import {isPaidOrSigned, isSeen, revisionOf, type SmartFile, smartFiles} from '../../records/smartFiles';
import type {User} from '../../records/users';
import type {Records} from '../../storage/Records';
import {everywhereIn} from '../editing/history';
import {answer} from './answer';
import {book} from './book';
import type {ClientActionContext, ClientActions} from './ClientActionContext';
import {choose} from './choose';
import {notifyMember, type Sender} from './notifyMember';
import {pay} from './pay';
import {sign} from './sign';

const acts: ClientActions = {answer, book, choose, pay, sign};

/** Someone who opens a file for several clients, and hasn't selected a name yet. */
const somebody = {_id: '', full_name: 'A client', first_name: 'A client'};

export function noteView(records: Records, file: SmartFile, visitor: Sender = somebody) {
  if (file.status === 'draft' || isSeen(file) || !clientsOf(records, file).length) return;
  const viewed_at = new Date().toISOString();
  const {auto_expiration} = file.configuration;
  const starts = auto_expiration?.state === 'active' && auto_expiration.start_expire_condition === 'is_viewed';
  records.change(smartFiles, file._id, {
    viewed_at,
    ...(file.status === 'sent' && {status: 'viewed'}),
    ...(starts && {
      configuration: {
        ...file.configuration,
        auto_expiration: {...auto_expiration, started_on: auto_expiration.started_on ?? viewed_at},
      },
    }),
  });
  // Older files may not say that they were opened, but the feed does.
  const told = {project_id: file.workspace_id, 'data.on_object_id': file._id, 'data.action_type': 'flow_viewed'};
  if (!records.count(feedItems, told)) notifyMember(records, file, visitor, {type: 'flow_viewed'});
}

const isSigned = (file: SmartFile) => isSignedByClient(revisionOf(file, true));
const isPaidAtAll = (file: SmartFile) => isPaidOrSigned(file, () => false);

/**
 * A client has signed or paid, so an archived project becomes active again. Emails that became due in the meantime are
 * canceled. If the project was canceled, a payment may only cover the costs of that, so it isn't enough.
 */
function takeUpAgain(records: Records, {workspace_id}: SmartFile, hasJustSigned: boolean) {
  const project = records.get(projects, workspace_id ?? undefined);
  if (!project || !isGivenUp(project)) return;
  if (project.archived_reason === 'ProjectWasCancelled' && !hasJustSigned) return;
  for (const message of overdueEmails(records, {project_id: project._id})) takeBack(records, message);
  touchProject(records, project, {active_state: true});
}

export function applyClientAction(records: Records, file: SmartFile, visitor: User, name: string, input: Input) {
  if (!Object.hasOwn(acts, name)) throw badRequest('This cannot be done here.');
  const act: ClientActionContext = {
    records,
    file,
    seen: revisionOf(file, true),
    visitor,
    input,
    everywhere: everywhereIn(records, file),
    notifyMember: (type, facts = {}) => notifyMember(records, file, visitor, {type, activity: facts, notice: facts}),
  };
  const [wasSigned, wasPaid] = [isSigned(file), isPaidAtAll(file)];
  records.together(() => {
    if (acts[name](act) === false) return;
    followProgress(act);
    if (file.status === 'completed') act.notifyMember('flow_completed', {recompleted: file.was_completed === true});
    file.client_acted_at = new Date().toISOString();
    file.is_published_by_letter = undefined; // the member has to see this before an email publishes the draft
    records.put(smartFiles, file);
    const hasJustSigned = !wasSigned && isSigned(file);
    if (hasJustSigned || (!wasPaid && isPaidAtAll(file))) takeUpAgain(records, file, hasJustSigned);
  });
}
