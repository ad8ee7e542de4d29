/*
 * Checks how a user entity takes shape from raw server records, mostly by sending two records for
 * the same person and looking at what the second one changes. The records go through the shared
 * user manager, so the related company, account and location entities are built as well. The
 * registry is emptied before each test because these managers outlive a single test.
 */
import {beforeEach, describe, expect, test} from 'vitest';
import {NonRealmModelRegistry} from './base/NonRealmModelRegistry';
import type {RawRecord} from './base/RawRecord';
import {NonRealmCompanyManager} from './NonRealmCompanyManager';
import type {NonRealmUser} from './NonRealmUser';
import {NonRealmUserManager} from './NonRealmUserManager';

const users = NonRealmUserManager.instance;
/**
 * The fixed id makes repeated calls update one person instead of creating several.
 */
const upsert = (raw: RawRecord) => users.createOrUpdateEntityNew(undefined, {_id: 'u1', ...raw}) as NonRealmUser;

beforeEach(() => NonRealmModelRegistry.instance.clearAll());

// A full name beats the first and last name, and sent initials beat computed ones. The double
// space in the fourth row yields an empty word, which adds no initial, and the emoji stays whole.
// The last row has no name parts, so the old name survives.
test.each([
  {sent: {first_name: 'Zad', last_name: 'Rez'}, name: 'Zad Rez', initials: 'ZR'},
  {sent: {first_name: 'Zad'}, name: 'Zad', initials: 'Z'},
  {sent: {full_name: 'ann marie lee', first_name: 'Ann'}, name: 'ann marie lee', initials: 'AML'},
  {sent: {full_name: '🌸 ann  lee'}, name: '🌸 ann  lee', initials: '🌸AL'},
  {sent: {full_name: 'Ann Lee', initials: 'XY'}, name: 'Ann Lee', initials: 'XY'},
  {sent: {}, name: 'Old Name', initials: 'ON'},
])('$sent has the name $name and the initials $initials', ({sent, name, initials}) => {
  upsert({full_name: 'Old Name'});
  expect(upsert(sent)).toMatchObject({name, initials});
});

describe('the fields after a partial record', () => {
  // The fields differ in how they treat gaps. A null leaves isActivated alone but turns
  // giftCardFeatureAllowed off and clears the notes. An empty list keeps the held user type, and a
  // record without an email empties the held one.
  test.each([
    {held: {is_activated: true}, sent: {is_activated: false}, becomes: {isActivated: false}},
    {held: {is_activated: true}, sent: {is_activated: null}, becomes: {isActivated: true}},
    {held: {qn_user_type: ['demo', 'x']}, sent: {qn_user_type: []}, becomes: {qnUserType: 'demo'}},
    {
      held: {gift_card_feature_allowed: true},
      sent: {gift_card_feature_allowed: null},
      becomes: {giftCardFeatureAllowed: false},
    },
    {held: {gift_card_feature_allowed: true}, sent: {}, becomes: {giftCardFeatureAllowed: true}},
    {held: {instant_payout_setup: true}, sent: {instant_payout_setup: false}, becomes: {instantPayoutSetup: false}},
    {held: {phone_number: '555', notes: 'Late'}, sent: {notes: null}, becomes: {phoneNumber: '555', notes: null}},
    {held: {email: 'a@demo.example'}, sent: {}, becomes: {email: '', firstName: '', instantPayoutSetup: false}},
  ])('$held, then $sent', ({held, sent, becomes}) => {
    upsert(held);
    expect(upsert(sent)).toMatchObject(becomes);
  });
});

test('has the account, company and rights of the company that the member works in', () => {
  const permissions = [{user_id: 'u1', company_permission: 'super_admin'}];
  const company = {
    _id: 'c1',
    company_name: 'Juniper Lane',
    company_vertical: 'photo',
    default_timezone: 'Europe/Berlin',
    account: {_id: 'a2', enable_flow_flag: true},
    user_permissions: permissions,
  };
  // The person's own account is a1, but the company's account a2 has to win, while otamGroup still
  // comes from a1.
  const user = upsert({account: {_id: 'a1', otam_group: 'g'}, company, companies: [company, {_id: 'c2'}]});

  expect(user).toMatchObject({companyId: 'c1', otamGroup: 'g', isSuperAdmin: true, isMultiCompany: true});
  expect(user.account?.id).toBe('a2');
  // Identity matters here: the user must point to the shared company, not to a copy.
  expect(user.company).toBe(NonRealmCompanyManager.instance.getById('c1'));
  expect(user.company).toMatchObject({name: 'Juniper Lane', companyVertical: 'photo'});
  // Belonging to the list of companies is enough for c2; a missing id gives false.
  expect([user.isOwnerOfCompany('c2'), user.isOwnerOfCompany('c3'), user.isOwnerOfCompany()]).toEqual([
    true,
    false,
    false,
  ]);
});

test('reads the place, creative type and chapter from the community profile', () => {
  const network = {
    city: 'Austin',
    state: {value: 'TX'},
    coordinates: [-97.7, 30.3],
    vendor_type: 'florist',
    affiliation_vdl: true,
    affiliation_vdl_chapter: 'Austin North',
  };
  // The vendor type inside the profile takes precedence over the one beside it.
  const user = upsert({network_vendor_type: 'dj', network});
  expect(user).toMatchObject({networkVendorType: 'florist', vdlChapterName: 'Austin North'});
  expect(user.getLocationStr()).toBe('Austin, TX');
  // The raw coordinates start with the longitude, so 30.3 ends up as the latitude.
  expect(user.getUserAddress()).toEqual({location: {lat: 30.3, lng: -97.7}, name: 'Austin', state: {value: 'TX'}});

  users.setUserLocation(user, {city: 'Waco', state: 'TX', coordinates: [-73.9, 40.7]});
  expect(user.location).toMatchObject({id: '-73.9,40.7', long: -73.9, lat: 40.7});
  // A state given as plain text prints just like one wrapped in an object.
  expect(user.getLocationStr()).toBe('Waco, TX');
});

// The text "off" has to count as disabled, otherwise the first row would land in the beta cohort.
test.each([
  {flags: {one_flow_templates: 'on', flows_folders: 'off'}, cohort: 'NONE_FILES_ONLY'},
  {flags: {one_flow_templates: 'on', flows_folders: 'on'}, cohort: 'BETA_FLOWS_AND_FILES'},
  {flags: {one_flow_templates: 'on', flows_folders: 'on', flows_block_files: 'on'}, cohort: 'T1_FLOWS_ONLY'},
])('$flags puts the member into $cohort', ({flags, cohort}) => {
  expect(upsert({features_variations: {...flags, year_in_review_2022: 'on'}}).getFlowsCohort()).toBe(cohort);
  // An empty record keeps the flags received before.
  expect(upsert({}).isYearInReviewEnable()).toBe(true);
});

// Being on the company's team comes before the company's type, and "Vendor" is the last resort.
test.each([
  {person: {}, occupation: ' '},
  {person: {system_user_type: 'client'}, occupation: 'Client'},
  {person: {system_user_type: 'vendor', company: {_id: 'c1', team_members: [{_id: 'u1'}]}}, occupation: 'Team member'},
  {person: {system_user_type: 'vendor', company: {_id: 'c1', company_type_name: 'Florist'}}, occupation: 'Florist'},
  {person: {system_user_type: 'vendor'}, occupation: 'Vendor'},
])('a person with $person is shown as "$occupation"', ({person, occupation}) => {
  expect(upsert(person).getUserOccupation()).toBe(occupation);
});

test('uses the picture of a social login instead of the default one', () => {
  const image = {_id: 'i1', url: 'x', cloudinary_public_id: 'emptyDefaultImage'};
  const user = upsert({profile_image: image});
  // The placeholder picture counts as no picture.
  expect(user.getIconImageUrl(80)).toBeUndefined();
  expect(upsert({social_image_url: 'https://social.example/me.jpg'}).getIconImageUrl(80)).toBe(
    'https://social.example/me.jpg',
  );
  // Once a picture of their own arrives, it replaces the social one, scaled to the requested width
  // of 80.
  expect(upsert({profile_image: {...image, cloudinary_public_id: 'me'}}).getIconImageUrl(80)).toMatch(
    /c_scale,w_80,f_auto\/me$/,
  );
});
