/*
 * Creates the demo's members together with a login for each, then sets the owner's preferences and
 * gives two members terms to accept. Each member stands for a different situation, such as an
 * expired password, a sign-in code or a birthday. A user, a login and any open terms share one id,
 * which ties them together. The fresh business must be in the records before seedPeople runs.
 */
import {day, instant} from '../days';
import {type Company, companies} from '../records/companies';
import {logins} from '../records/logins';
import {newMember} from '../records/newMember';
import {ownerOf} from '../records/ownerOf';
import {changePreferences} from '../records/preferences';
import {openTerms, TERMS_OF_SERVICE} from '../records/terms';
import {users} from '../records/users';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {hashDemoPassword} from '../storage/secrets';
import {DEMO_PASSWORD, type DemoMember, demoEmail} from './demoSignIn';
import {ids} from './ids';
import {imageOf} from './imageOf';

type Details = Partial<Parameters<typeof newMember>[0]>;

/**
 * account is taken out of the details so it can be merged with the default trial. Spread with the
 * rest, it would replace the whole object and the owner would lose the trial's start date. A
 * member can still give a trial, as the new one does with a start two days ago.
 */
const member = (key: DemoMember, full_name: string, company_ids: string[], {account, ...details}: Details = {}) =>
  newMember({
    _id: ids[key],
    full_name,
    email: demoEmail(key),
    company_ids,
    has_logged_in_via_desktop: true,
    is_pro: true,
    last_login_time: instant(-1),
    account: {trial: {start_date: instant(-420)}, ...account},
    ...details,
  });

/**
 * Needs the whole fresh company, because ownerOf derives the new member's fields from it. Those
 * are spread first, so the values written after them win. The birthday is always the day of
 * seeding: the year is cut from today's date and replaced by 1988, a leap year, so 29 February
 * works too.
 */
const members = (fresh: Company) => [
  member('owner', 'Mara Lind', [ids.studio, ids.paper], {
    features: ['one_flow_templates', 'flows_folders', 'year_in_review_2022', 'public_flows_enabled', 'finance_app'],
    account: {enable_flow_flag: true, has_multiple_brands: true},
    is_account_owner: true,
    gift_card_feature_allowed: true,
    instant_payout_setup: true,
    has_network_user: true,
    job_title: 'Photographer',
    phone_number: '+1 (415) 555-0134',
    phone_number_for_two_factor_auth: '+14155550134',
    address: '12 Juniper Lane, Sausalito, CA 94965',
    profile_image: imageOf('people/mara-lind', 'Mara Lind'),
    user_ui_persistences: [
      {key: 'setupGuideCompletedSteps', value: {brand_elements: true, add_services: true, visit_desktop: true}},
      {key: 'calendarView', value: {toggledTeamMembers: {[`team_${ids.admin}`]: false, [`team_${ids.member}`]: true}}},
    ],
    email_signatures: [
      {
        _id: idOf('signature of Mara'),
        title: 'Mara Lind',
        html_body:
          '<table><tr><td><b>Mara Lind</b><br>Juniper Lane Studio<br><a href="https://juniperlane.example">juniperlane.example</a></td></tr></table>',
      },
    ],
  }),
  member('admin', 'Theo Park', [ids.studio], {
    features: ['one_flow_templates', 'flows_folders', 'flows_block_files'],
    account: {enable_flow_flag: true, block_files_flag: true},
    job_title: 'Studio manager',
    phone_number_for_two_factor_auth: '+14155550177',
    profile_image: imageOf('people/theo-park', 'Theo Park'),
  }),
  member('member', 'Ines Ruiz', [ids.studio], {job_title: 'Second photographer'}),
  member('client', 'Priya Nair', [], {system_user_type: 'client', phone_number: '+1 (415) 555-0188'}),
  member('temporary', 'Tomas Weber', [ids.plannersOffice], {phone_number_for_two_factor_auth: '+14155550166'}),
  member('expired', 'Edda Holm', [ids.plannersOffice]),
  member('new', 'Noor Haddad', [fresh._id], {
    ...ownerOf(fresh),
    account: {enable_flow_flag: true, trial: {start_date: instant(-2)}},
    has_logged_in_via_desktop: false,
    is_pro: false,
  }),
  member('birthday', 'Bea Winter', [ids.plannersOffice], {date_of_birth: `1988-${day(0).slice(5)}`}),
];

/** Reused, because calculating the hash takes longer than creating all the other demo data. */
let password_hash: string | undefined;

export function seedPeople(records: Records) {
  // All the demo's logins share this one hash.
  password_hash ??= hashDemoPassword(DEMO_PASSWORD);
  // The cast hides a missing company from the compiler. Without the record, building the members
  // would throw when it reads the company's id.
  const fresh = records.get(companies, ids.freshBusiness) as Company;
  for (const person of members(fresh)) {
    records.put(users, person);
    // The login is found by the user's id. Both members who need a code also have a phone number
    // for it above.
    records.put(logins, {
      _id: person._id,
      password_hash,
      is_expired: person._id === ids.expired,
      is_temporary: person._id === ids.temporary,
      needs_code: person._id === ids.admin || person._id === ids.temporary,
    });
  }
  changePreferences(records, ids.owner, {
    inquiry_auto_suggestion: {opt_in: true, auto_suggestion: true},
    inquiry_hot_leads: {opt_in: true, hot_leads: true},
  });
  // The id is the member's, so one member has at most one open set of terms here. This one is of
  // the blocking type and holds the full text, with a blank line between paragraphs.
  records.put(openTerms, {
    _id: ids.new,
    acceptance_type: 'blocking',
    message_text_plain: ['Our terms of service have changed.', ...TERMS_OF_SERVICE].join('\n\n'),
  });
  records.put(openTerms, {
    _id: ids.birthday,
    acceptance_type: 'notice',
    message_text_plain: 'Our terms of service are changing next month. By continuing, you accept them.',
  });
}
