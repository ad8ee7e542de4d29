import {Log} from '@/core/Log';
import {LoadingViewController} from '@/navigation/LoadingViewController';
import {notices} from '@/navigation/notices';
import type {LeadForm} from '@/stores/LeadFormsStore';
import {turnOffLeadForm} from './changeLeadForm';

/** Shows the result in a notice, because the sheet with the question closes before the server has responded. */
export async function turnOffWithNotice(form: LeadForm) {
  LoadingViewController.showLoading();
  try {
    await turnOffLeadForm(form);
    void notices.success('Lead Form is inactive.');
  } catch (error) {
    Log.log('A lead form was not turned off', error);
    void notices.error("Couldn't turn off the form. Try again later.", 1.5);
  } finally {
    LoadingViewController.dismissLoading();
  }
}
