/*
 * Tells the analytics, as the text 'true' or 'false', whether the company has a contact form, and
 * sends nothing if the company isn't loaded.
 */
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {NonRealmCompanyManager} from '@/model/entities/NonRealmCompanyManager';

export function sendContactFormInfoToAnalytics(userId: string, companyId: string) {
  const company = NonRealmCompanyManager.instance.getById(companyId);
  if (!company) return;
  QNAnalyticsController.identifyUser(userId, {has_contact_form: company.contactForm ? 'true' : 'false'});
}
