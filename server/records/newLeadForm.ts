/*
 * Creates a smart file of the public flow type with one page of two questions, unless the given
 * fields bring their own pages or type.
 */
import {newSmartFile} from './newSmartFile';
import {makeRevision, questionsPage} from './smartFilePages';
import type {SmartFile} from './smartFiles';

const QUESTIONS = {'What date do you have in mind?': null, 'Tell us about your plans': null};

export const inquiryPage = (title: string) => makeRevision([questionsPage(title, QUESTIONS)]);

export const newLeadForm = (given: Pick<SmartFile, 'title' | 'company_id'> & Partial<SmartFile>) =>
  newSmartFile({flow_type: 'public_flow', ...inquiryPage(given.title), ...given});
