/*
 * Lists a company's templates by type and saves classic files as new templates. Both `listOf` and
 * `saveTemplate` are factories: they take what differs between routes and return the handler, so
 * several paths share one implementation.
 */
import {type Call, forMembers} from '../http/endpoints';
import {classicFiles} from '../records/classicFiles';
import {companyResponse} from '../records/companyResponse';
import {classicTemplatesOf, TEMPLATE_LISTS} from '../records/companyTemplates';
import {blankClassicCopy} from '../records/newClassicFile';
import {ownClassicFileFor} from './classicFiles';

/**
 * The list's key in the response depends on the type. The handler doesn't read `:template`, so a
 * path with a template id also gets the whole list.
 */
const listOf =
  (type: keyof typeof TEMPLATE_LISTS) =>
  ({records, company}: Call) => ({
    _id: company._id,
    bank_verification_status: company.bank_verification_status,
    [TEMPLATE_LISTS[type] ?? '']: classicTemplatesOf(records, company._id, type),
  });

/**
 * `key` is the input field that holds the id of the source file, and it differs between the two
 * routes.
 */
const saveTemplate = (key: string) => (call: Call) => {
  const {records, company, input} = call;
  const file = ownClassicFileFor(call, input.text(key));
  // An empty title counts as none, and the template then keeps the file's own title. Company and
  // title are set after the spread, so they win over the values in the copy.
  const file_title = input.textOr('title', '') || file.file_title;
  records.put(classicFiles, {...blankClassicCopy(file), company_id: company._id, file_title});
  return companyResponse(records, company);
};

export const companyTemplateEndpoints = forMembers({
  'GET companies/:company/questionnaires': listOf('questionnaire'),
  'GET companies/:company/questionnaire/:template': listOf('questionnaire'),
  'GET companies/:company/agreement/:template': listOf('agreement'),
  'GET companies/:company/payable/invoice/:template': listOf('invoice'),
  'GET companies/:company/payable/proposal/:template': listOf('proposal'),
  'POST companies/:company/templates/:type': saveTemplate('workspace_id'),
  'POST companies/:company/templates': saveTemplate('origin_model_id'),
});
