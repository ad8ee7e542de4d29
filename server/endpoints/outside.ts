/*
 * Answers the app's requests for configuration, experiments and places from fixed data, without
 * contacting another service. The endpoints are open to anyone. Bodies posted here are added to
 * server.outside under a name, either a fixed one or the one in the path, and the experiments
 * answer also depends on stored bank accounts and on server.experiments.
 */
import {EXTENDED_CREATIVE_TYPES} from '@/constants/DomainConstants/EXTENDED_CREATIVE_TYPES';
import {forAnyone} from '../http/endpoints';
import {notFound} from '../http/HttpError';
import {bankAccounts} from '../records/bankAccounts';
import {places} from './places';

const services: Record<string, string[]> = {
  photographer: ['Wedding photography', 'Engagement session', 'Family session', 'Album'],
  cinematography: ['Wedding film', 'Highlight reel', 'Raw footage'],
  event_planner: ['Full planning', 'Partial planning', 'Day-of coordination'],
  florist: ['Bridal bouquet', 'Centerpieces', 'Ceremony arch'],
  stationery: ['Invitation suite', 'Day-of stationery', 'Thank-you cards'],
  other: ['Consultation', 'Full service', 'Hourly service'],
};

const NON_EVENT_TYPES = [
  'marketing',
  'visual_artist',
  'blogger',
  'business_consultant',
  'interior_designer',
  'graphic_designer',
  'maker_artisan',
  'web_designer',
];

/**
 * Covers each creative type that is a company type. A type without its own entry in services gets
 * the list under "other", so none is left empty.
 */
const serviceList = () =>
  Object.fromEntries(
    EXTENDED_CREATIVE_TYPES.filter(({isCompanyType}) => isCompanyType).map(({type}) => [
      type,
      (services[type] ?? services.other).map(name => ({name})),
    ]),
  );

/**
 * Each top-level value is sent as JSON text: 1201 goes out as "1201", and the android object as
 * one string. The receiver has to parse them one by one.
 */
const remoteConfig = {
  _ert: {
    CLOUDINARY_CLOUD_NAME: 'quillnest',
    CLOUDINARY_UPLOAD_PRESET: 'mobile',
    SEGMENT_IO_WRITE_KEY: 'local',
    FORTER_API_KEY: 'local',
    TEST_FAIRY_TOKEN: 'local',
    RECAPTCHA_KEY: 'local',
    SHOW_PRIORITY_LEADS_TOGGLE: true,
  },
  _aert: {},
  available_features: ['flow_builder_carousel_id', 'eligible_gift_cards'],
  flow_builder_carousel_id: 1201,
  eligible_gift_cards: true,
  android: {minVersion: '1.0.0', minVersionStaging: '1.0.0', force: false, whitelist: []},
};

const gates = {
  finance_mobile_2fa: true,
  finance_mobile_debit_card: true,
  client_centric_all_members: true,
};

const experiments = {
  client_centric_members: {showClientView: true},
  mobile_aa_test: {variant: 'control'},
  mobile_new_setup_guide: {variant: 'test'},
};

/** Stand-ins for outside services. What the app sends them is stored, so that tests can read it. */
export const outsideEndpoints = forAnyone({
  'GET /api/gon': () => ({
    company_type_to_service_list: serviceList(),
    non_event_company_type_enum: NON_EVENT_TYPES,
    e2e_env: false,
    statsig_e2e_tier: '',
    staging_env_name: '',
  }),
  'GET /outside/remote_config': () =>
    Object.fromEntries(Object.entries(remoteConfig).map(([key, value]) => [key, JSON.stringify(value)])),
  'POST /outside/experiments': ({server, records, input}) => {
    server.outside.add('experiments', input.all);
    const hasBankAccount = !!records.first(bankAccounts, {user_id: input.textOr('userID', '')});
    // The dashboard gate is on only for a user with a bank account. Entries in server.experiments
    // are spread last, so one named mobile_aa_test replaces the whole default entry, not just its
    // variant.
    return {
      gates: {...gates, finance_mobile_dashboard: hasBankAccount},
      experiments: {...experiments, ...Object.fromEntries(server.experiments)},
    };
  },
  'GET /outside/places': ({input}) => {
    const text = input.textOr('text', '').trim().toLowerCase();
    // Matches the start of the address, ignoring case: "12 ma" finds "12 Main St", but "main"
    // doesn't. Without a text every place is returned.
    const found = places.filter(({address}) => address.toLowerCase().startsWith(text));
    return found.map(({placeID, address}) => ({placeID, fullText: address}));
  },
  'GET /outside/places/:id': ({params}) => {
    const place = places.find(({placeID}) => placeID === params.id);
    if (!place) throw notFound('This place');
    return place;
  },
  'POST /attention': ({server, input}) => {
    server.outside.add('attention', input.all);
    return {};
  },
  'POST /outside/:service': ({server, params, input}) => {
    // The last part of the path names the list, so a post to /outside/example is stored under
    // "example".
    server.outside.add(params.service, input.all);
    return {};
  },
});
