/*
 * Shows a company's contact form to visitors and turns what they send into an inquiry. The page
 * and the submission both rely on formOf, so for a form that is unknown or was never published,
 * the page redirects and the submission is answered with not found.
 */
import type {OpenCall} from '../../http/endpoints';
import {notFound} from '../../http/HttpError';
import {companies} from '../../records/companies';
import {inquiryPage} from '../../records/newLeadForm';
import {newSmartFile} from '../../records/newSmartFile';
import type {VisitorThanks} from '../protocol';
import {answersTo, closedFormPage} from './leadForm';
import {receiveInquiry} from './receiveInquiry';
import {visitorPage} from './visitorPage';

/**
 * The file is built from the form's title on every call and isn't put into the records here. The
 * company is found by the address in the URL, and the form only among that company's own.
 */
function formOf({records, params}: OpenCall) {
  const company = records.first(companies, {qn_url: params.url});
  const form = company?.contact_forms.find(({_id}) => _id === params.form);
  if (!company || !form?.last_publish_timestamp) return undefined;
  const {title} = form;
  return {
    company,
    file: newSmartFile({title, company_id: company._id, ...inquiryPage(title)}),
  };
}

export function contactFormPage(call: OpenCall) {
  const found = formOf(call);
  return found ? visitorPage(call, {file: found.file, text: 'Send'}) : closedFormPage();
}

export function sendContactForm(call: OpenCall): VisitorThanks {
  const found = formOf(call);
  if (!found) throw notFound('This form');
  const {company, file} = found;
  receiveInquiry(call.records, {
    company,
    input: call.input,
    questions: answersTo(file, call),
    source: 'widget',
    notice: {type: 'new_inquiry'},
  });
  return {title: 'Thank you!', text: `${company.company_name} received your message and will be in touch soon.`};
}
