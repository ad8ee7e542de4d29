/*
 * Shows a live lead form and receives its answers, which become an inquiry with a project and, if
 * the form has a workflow, its first tasks. The contact form shares answersTo and closedFormPage.
 */
import type {OpenCall} from '../../http/endpoints';
import {notFound} from '../../http/HttpError';
import {companies} from '../../records/companies';
import {revisionOf, type SmartFile, smartFiles} from '../../records/smartFiles';
import {checkLength} from '../checkLength';
import type {VisitorThanks} from '../protocol';
import {questionsIn, readQuestions} from '../readQuestions';
import {receiveInquiry} from './receiveInquiry';
import {startAutomation} from './startAutomation';
import {visitorPage} from './visitorPage';

/** With the questions as the visitor's page has shown them: the form may have changed since. */
export function answersTo(form: Pick<SmartFile, 'blocks'>, {input}: OpenCall) {
  const answers = input.within('answers');
  const read = readQuestions(input);
  const asked = questionsIn(form);
  // Questions of the current form come first, then those that only the visitor's page had. If the
  // form asks a and b and the page showed b and c, the order is a, b, c, and a drops out below for
  // want of an answer. The page's wording wins over the current one.
  return [...new Set([...asked.keys(), ...Object.keys(read.all)])]
    .map(id => {
      const question = read.textOr(id, asked.get(id) ?? '');
      return {question, answer: checkLength(answers.textOr(id, '').trim(), question)};
    })
    .filter(({answer}) => answer);
}

const isLive = (file: SmartFile) => file.public_flow_status === 'live';

export const closedFormPage = () => new Response(null, {status: 302, headers: {Location: '/public/404'}});

export const leadFormPage = (call: OpenCall, file: SmartFile) =>
  isLive(file) ? visitorPage(call, {file, text: 'Send'}) : closedFormPage();

export function sendLeadForm(call: OpenCall): VisitorThanks {
  const {records, params, input} = call;
  const file = records.get(smartFiles, params.flow);
  const company = records.get(companies, file?.company_id);
  // The id comes from the request, so a file of another type has to be refused here, even if it is
  // live.
  if (!file || !company || file.flow_type !== 'public_flow' || !isLive(file)) throw notFound('This form');

  const project = receiveInquiry(records, {
    company,
    input,
    questions: answersTo(revisionOf(file, true), call),
    source: 'direct_link',
    notice: {type: 'public_flow_submitted', facts: {flow_id: file._id, flow_title: file.title}},
  });
  // Comes after the inquiry, because the tasks are attached to its project.
  startAutomation(records, project, file.public_flow_workflow_id);
  return {title: 'Thank you!', text: `${company.company_name} received your answers and will be in touch soon.`};
}
