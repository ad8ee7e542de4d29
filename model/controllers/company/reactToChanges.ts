/*
 * Shows the cached company at once, then reloads the company and the pipeline stages together.
 * When both have loaded, a follow-up sends contact form data to analytics and prepares the email
 * templates. By default the follow-up runs on a timer, after the returned promise has resolved.
 */
import {Log} from '@/core/Log';
import {tryAndLog} from '@/core/tryAndLog';
import type {RawRecord} from '@/model/entities/base/RawRecord';
import type {NonRealmCompany} from '@/model/entities/NonRealmCompany';
import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';
import {CompanyStoreController} from '../CompanyStoreController';
import {features} from '../features';
import {PipelineStagesController} from '../PipelineStagesController';
import {UserStoreAccessors} from '../UserStoreAccessors';
import type {ConnectedUser} from '../user/ConnectedUser';
import {sendContactFormInfoToAnalytics} from '../user/sendContactFormInfoToAnalytics';
import {declineTemplate} from './declineTemplate';
import {updateCompany} from './updateCompany';

const FOLLOW_UP_IN_MS = 200;

export async function updateCompanyAndReactToChanges(
  user: Pick<ConnectedUser, 'id' | 'companyId'>,
  _caller?: string,
  immediate = false,
  freshCompany = false,
) {
  // `user.companyId` can be another company of the member, because other server records, such as the list of a team,
  // also update this user.
  const companyId = UserStoreAccessors.getConnectedCompanyId() ?? user.companyId ?? '';
  const userId = user.id ?? '';
  if (!companyId) Log.log('updateCompanyAndReactToChanges, company is null, but user is', userId);

  const companies = NonRealmCompanyManager.instance;
  const cached = companies.getById(companyId);
  CompanyStoreController.setCompanyStore(cached);

  // `updateCompany` stores the company itself; its record is kept here only for the follow-up. If
  // either request fails, the follow-up doesn't run.
  const responses = await Promise.all([
    updateCompany(companyId),
    PipelineStagesController.updatePipelineStages(),
  ]).catch(() => {
    // Callers learn only that the reload has failed; the original error isn't passed on.
    throw {};
  });
  const followUp = () => updateCompanyResult(userId, companyId, cached, responses[0], freshCompany);
  if (immediate) followUp();
  // If the member has signed out in the meantime, the company isn't stored any more.
  else setTimeout(() => companies.getById(companyId) && followUp(), FOLLOW_UP_IN_MS);
}

function updateCompanyResult(
  userId: string,
  companyId: string,
  cached: NonRealmCompany | undefined,
  response: RawRecord,
  freshCompany: boolean,
) {
  // Only the id of this company is used below, so a cached entity from before the reload is good
  // enough. The response is turned into an entity only if neither lookup finds one.
  const company = cached ?? NonRealmCompanyManager.instance.getById(companyId) ?? created(response);
  if (!company) return undefined;
  sendContactFormInfoToAnalytics(userId, company.id);
  initiateEmailTemplates(company.id, response.vendor_emails as RawRecord[] | undefined, freshCompany);
  return company;
}

function created(response: RawRecord) {
  try {
    return NonRealmCompanyManager.instance.createOrUpdateEntityNew(undefined, response);
  } catch (error) {
    Log.log('error creating', error);
    // The follow-up then ends quietly. In the timer, no caller could catch an error.
    return undefined;
  }
}

function initiateEmailTemplates(companyId: string, templates: RawRecord[] = [], freshCompany = false) {
  // The decline template comes last and is there even without any from the server: two
  // `vendor_emails` give three entries.
  const all = [...templates, declineTemplate];
  void tryAndLog('The first email template', () =>
    features.emailTemplates.initTemplateEmails(companyId, all, freshCompany),
  );
}
