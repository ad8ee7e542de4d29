/*
 * Checks what a company makes of raw server records, and which email template a reply starts with.
 * The records pass through the real managers, whose registry is cleared before each test. Many
 * tests send a second, partial record to the same company and check that earlier values survive
 * it.
 */
import {beforeEach, expect, test} from 'vitest';
import {rootStore} from '@/stores/rootStore';
import {NonRealmModelRegistry} from './base/NonRealmModelRegistry';
import type {RawRecord} from './base/RawRecord';
import type {NonRealmCompany} from './NonRealmCompany';
import {NonRealmCompanyManager} from './NonRealmCompanyManager';
import {NonRealmEmailTemplateManager} from './NonRealmEmailTemplateManager';

const companies = NonRealmCompanyManager.instance;
/**
 * Every call goes to company c1 unless the record brings its own id, so a second call in a test is
 * an update.
 */
const upsert = (raw: RawRecord) => companies.createOrUpdateEntityNew(undefined, {_id: 'c1', ...raw}) as NonRealmCompany;
const ids = (records: {id?: string}[]) => records.map(({id}) => id).join(' ');

// The managers keep their records between calls, so without this a company from one test would be
// updated by the next.
beforeEach(() => NonRealmModelRegistry.instance.clearAll());

test('a partial record does not change the other fields, such as the bank status', () => {
  upsert({company_name: 'Juniper Lane', company_type_name: 'Florist', bank_verification_status: 'completed'});
  const company = upsert({
    company_name: '',
    company_type_name: null,
    company_custom_domains: [{full_host_name: 'juniper.example', validation_status: 'active'}],
  });
  expect(company).toMatchObject({
    name: 'Juniper Lane',
    companyTypeName: 'Florist',
    bankVerificationStatus: 'completed',
    companyCustomDomains: [{fullHostName: 'juniper.example', validationStatus: 'active'}],
  });
  // A company that never got a bank status has the text "undefined" here, not the value.
  expect(upsert({_id: 'c2'}).bankVerificationStatus).toBe('undefined');
});

// Either a published form or a widget request is enough. The last case has neither, so the field
// stays unset.
test.each([
  {sent: {contact_form: {last_publish_timestamp: null}, widget_requests: 3}, hasForm: true},
  {sent: {contact_form: {last_publish_timestamp: '2030-01-01'}}, hasForm: true},
  {sent: {contact_form: {last_publish_timestamp: null}, widget_requests: 0}, hasForm: undefined},
])('with $sent, a contact form is in use: $hasForm', ({sent, hasForm}) => {
  expect(upsert(sent).contactForm).toBe(hasForm);
  // A later record without requests must not take back what the first one established.
  expect(upsert({widget_requests: 0}).contactForm).toBe(hasForm);
});

test.each([
  {thanks: {is_automation_on: true, questionnaire_template_id: 'q1'}, isOn: true},
  {
    thanks: {is_automation_on: true, questionnaire_template_id: null, brochure_container_template_id: null},
    isOn: false,
  },
  {thanks: {is_automation_on: false, questionnaire_template_id: 'q1'}, isOn: false},
])('with $thanks, new inquiries get a thank-you email: $isOn', ({thanks, isOn}) => {
  // The unrelated automation comes first, so the right one has to be found by its type and not by
  // its position.
  const infos = [{automation_type: 'other'}, {automation_type: 'inquiry_reply_thank_you', ...thanks}];
  expect(upsert({workflow_automation_infos: infos}).automationOn).toBe(isOn);
  // An empty list says nothing about the automation, so the earlier answer stays.
  expect(upsert({workflow_automation_infos: []}).automationOn).toBe(isOn);
});

test('the team contains the owner once, and each member has their own permission', () => {
  const company = upsert({
    owner: {_id: 'mara'},
    team_members: [{_id: 'theo'}, {_id: 'mara'}],
    user_permissions: [{user_id: 'theo', company_permission: 'super_admin'}],
  });
  // The owner is already among the members and must not be added again. getTeamMembers() then
  // leaves the owner out.
  expect(ids(company.getAllTeam())).toBe('theo mara');
  expect(ids(company.getTeamMembers())).toBe('theo');
  expect(company.getTeamMemberById('theo')?.permission).toBe('super_admin');
  // The super admin here is a colleague, and that permission must not count for the connected
  // user.
  expect(company.getIsSuperAdmin()).toBe(false);
});

test('the library returns copies, the newest image first', () => {
  // The image without a url has to be dropped. If it were kept, it would come first after the
  // reversal.
  const company = upsert({cover_images: [{_id: 'a', url: 'a'}, {_id: 'b', url: 'b'}, {_id: 'none'}]});
  const [newest, oldest] = company.getCoverImages();
  expect([newest.id, oldest.id]).toEqual(['b', 'a']);
  newest.name = 'changed';
  // Changing the returned image must not reach the stored one, whose name is still null.
  expect(company.getImageById('b')?.name).toBeNull();
  // The result follows the stored order and not the order of the ids, and the unknown "x" is
  // skipped.
  expect(ids(company.getImagesById(['b', 'a', 'x']))).toBe('a b');
});

test('a default icon counts as no icon', () => {
  expect(upsert({}).getIconImageUrl(50)).toBeUndefined();
  expect(upsert({icon_image: {_id: 'i', cloudinary_public_id: 'brand'}}).getIconImageUrl(50)).toMatch(/w_50.*\/brand$/);
  // This id belongs to a stock icon, so the company counts as having none of its own.
  const stock = {_id: 'i', cloudinary_public_id: 'icons/53a66c913237c59a08001e17'};
  expect(upsert({icon_image: stock}).getIconImageUrl(50)).toBeUndefined();
});

test('accepts email templates as an array or as an object', () => {
  expect(ids(upsert({email_templates: [{_id: 't1'}, {_id: 't2'}]}).emailTemplates ?? [])).toBe('t1 t2');
  expect(ids(upsert({email_templates: {t3: {_id: 't3'}}}).emailTemplates ?? [])).toBe('t3');
});

// Decision 1 prefers the thank-you template, then takes another one, but never the decline
// template. Decision 2 picks the decline template even if it isn't first. A chosen template
// outweighs both, unless it is unknown, as "gone" is. The text "1" works like the number.
test.each([
  {templates: ['decline', 'thanks', 'offer'], decision: 1, start: 'thanks'},
  {templates: ['decline', 'offer'], decision: '1', start: 'offer'},
  {templates: ['decline'], decision: 1, start: undefined},
  {templates: ['offer', 'decline'], decision: 2, start: 'decline'},
  {templates: ['offer'], decision: undefined, start: undefined},
  {templates: ['decline', 'offer'], decision: 2, chosen: 'offer', start: 'offer'},
  {templates: ['decline', 'offer'], decision: 2, chosen: 'gone', start: 'decline'},
])(
  'a reply to decision $decision with the templates $templates starts with $start',
  ({templates, decision, chosen, start}) => {
    const known = {
      decline: {_id: '0000000notInterestedEmail', title: 'decline', subject: "Sorry, I'm unavailable..."},
      thanks: {_id: 'thanks', title: 'thanks', email_type: 'lead_thank_you'},
      offer: {_id: 'offer', title: 'offer'},
    };
    const manager = NonRealmEmailTemplateManager.instance;
    manager.createOrUpdateEntitiesNew(templates.map(name => known[name as keyof typeof known]));
    expect(manager.getDefaultEmail(chosen, decision)?.title).toBe(start);
  },
);

test('a reply never starts with a template of another company', () => {
  const manager = NonRealmEmailTemplateManager.instance;
  // This template would win twice, as the chosen one and as a thank-you email, if its company were
  // not considered.
  manager.createOrUpdateEntitiesNew([{_id: 'foreign', email_type: 'lead_thank_you'}]);
  companies.updateEmailTemplates(upsert({}), [{_id: 'own'}]);
  rootStore.userStore.setCompanyId('c1');

  expect(manager.getDefaultEmail('foreign', 1)?.id).toBe('own');
  // The company id lives in the shared store, so it is reset here and doesn't stay set after the
  // test.
  rootStore.userStore.setCompanyId(null);
});
