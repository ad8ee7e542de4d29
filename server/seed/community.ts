/*
 * Fills the community area with members, chapters, posts, portfolios, connections and profile
 * views. The member list is computed once from tables of names, trades and towns, where a member's
 * position decides the trade, the town and which optional fields are empty. Later code refers to
 * members by that position, so the order of the names matters to posts, connections and views.
 * Seeding stores these records and then gives the studio owner a community profile, which relies
 * on the owner's user record being there already.
 */
import {day, instant} from '../days';
import {
  type Chapter,
  type CommunityMember,
  chapters,
  communityMembers,
  connections,
  type Post,
  portfolioProjects,
  posts,
  profileViews,
} from '../records/community';
import {namesOf, users} from '../records/users';
import {idOf} from '../storage/ids';
import type {Records} from '../storage/Records';
import {ids} from './ids';
import {imageOf} from './imageOf';

/**
 * Coordinates are longitude first, then latitude. Posts use an object with lat and lon instead, so
 * a pair can't be copied over as it is.
 */
type Town = {city: string; state: string; coordinates: [number, number]};

/**
 * Positions count here: the first town supplies the owner's coordinates, and the second to fifth
 * become chapters. Adding a town also changes which member lives where.
 */
const TOWNS: Town[] = [
  {city: 'Sausalito', state: 'CA', coordinates: [-122.485, 37.859]},
  {city: 'San Francisco', state: 'CA', coordinates: [-122.419, 37.775]},
  {city: 'Oakland', state: 'CA', coordinates: [-122.271, 37.804]},
  {city: 'Napa', state: 'CA', coordinates: [-122.287, 38.297]},
  {city: 'Portland', state: 'OR', coordinates: [-122.676, 45.515]},
  {city: 'New York', state: 'NY', coordinates: [-74.006, 40.713]},
];

/**
 * With `as const` each entry stays a pair of literal types, so destructuring it gives a precise
 * key and label and not a loose string.
 */
const TRADES = [
  ['photographer', 'Photographer'],
  ['event_planner', 'Event Planner'],
  ['florist', 'Florist'],
  ['cinematography', 'Videographer'],
  ['dj_musician', 'Entertainer & DJ'],
  ['hair_makeup', 'Hair & Makeup Artist'],
] as const;

/**
 * The order is matched to TRADES, which repeats every six names: entries 0, 6 and 12 are
 * photographers, entries 2, 8 and 14 florists. A name inserted in the middle shifts the trade,
 * town and optional fields of everyone after it, and also the people that by() finds.
 */
const NAMES = [
  ['Wren Halloran', 'Halloran & Light'],
  ['Otis Brandt', 'Brandt Plans'],
  ['Saoirse Quill', 'Wild Stem'],
  ['Dmitri Vance', 'Vance Films'],
  ['Lucía Marchetti', 'Marchetti Sound'],
  ['Bo Lindqvist', 'Lindqvist Studio'],
  ['Amina Okoro', 'Okoro Pictures'],
  ['Jasper Teale', 'Teale Events'],
  ['Noor Rahimi', 'Rahimi Flowers'],
  ['Callum Frost', 'Frost Frames'],
  ['Ines Duarte-Villanueva de la Cruz', 'The Very Long Name Wedding Entertainment Company of the Bay'],
  ['Mei Tanaka', 'Tanaka Beauty'],
  ['Hugo Stern', 'Stern Photo'],
  ['Petra Novak', 'Novak Weddings'],
  ['Ravi Menon', 'Menon Botanics'],
  ['Elsie Park', 'Park Motion'],
  ['Tomas Rey', 'Rey Beats'],
  ['Greta Olsen', 'Olsen Make-up'],
  ['Ada Fields', 'Fields Photography'],
  ['Marcus Bell', 'Bell & Co'],
  ['Yara Haddad', 'Haddad Blooms'],
  ['Finn Gallagher', 'Gallagher Reels'],
  ['Zoe Laurent', 'Laurent Live'],
  ['Kofi Mensah', 'Mensah Styling'],
  ['Ivy Castellan', 'Castellan Pictures'],
  ['Leo Brandvold', 'Brandvold Days'],
  ['Mina Sato', 'Sato Garden'],
  ['Arlo Winters', 'Winters Video'],
  ['Freya Dahl', 'Dahl Duo'],
] as const;

const COLORS = ['#5E30E3', '#D96C4A', '#2F7D6B', '#B8487A', '#3D6FB6'];
/**
 * portfolioOf takes four scenes starting at 0, 1 or 2, so six entries are just enough for a full
 * set each time.
 */
const SCENES = ['vineyard', 'lake', 'roses', 'lanterns', 'beach', 'table'];

/**
 * The prefix keeps these ids apart from those of the studio's contacts, where one of the same
 * names also appears.
 */
export const communityId = (name: string) => idOf(`community ${name}`);
export const postId = (headline: string) => idOf(`post ${headline}`);

/**
 * Contains no dates, so it can be built once when the module loads. Ids come from the names alone,
 * so moving an entry changes its details but not its id.
 */
const members = NAMES.map(([name, company_name], index): CommunityMember => {
  const [vendor_type, company_type_name] = TRADES[index % TRADES.length];
  // Stepping by 5 through six towns visits them all, in backward order: members 0, 1, 2 and 3 get
  // towns 0, 5, 4 and 3. The pattern repeats every six members, in step with the trades.
  const {city, state, coordinates} = TOWNS[(index * 5) % TOWNS.length];
  // The remainders leave gaps on purpose-built positions: member 0 has no about text, website,
  // Instagram link or picture, while member 1 has all four. Only the first underscore of the trade
  // is replaced in the website name, which is enough because no trade has more than one.
  return {
    _id: communityId(name),
    network: {
      ...namesOf(name),
      company_name,
      company_type_name,
      vendor_type,
      city,
      state: {value: state},
      coordinates,
      about: index % 4 ? `${company_name} works in and around ${city}, for people who like things low-key.` : null,
      website_url: index % 3 ? `https://${vendor_type.replace('_', '-')}-${index}.example` : null,
      instagram_url: index % 2 ? `https://instagram.example/${index}` : null,
      profile_image: index % 5 ? imageOf(`people/community-${index}`, name) : null,
      company_brand_color: COLORS[index % COLORS.length],
      affiliation_vdl: index % 6 === 0,
      affiliation_vdl_chapter: index % 6 === 0 ? 'San Francisco' : null,
    },
  };
});

/**
 * One chapter for each of San Francisco, Oakland, Napa and Portland. Taking city out leaves state
 * and coordinates in `place`, and both are copied onto the chapter.
 */
const CHAPTERS: Chapter[] = TOWNS.slice(1, 5).map(({city, ...place}) => ({
  _id: idOf(`chapter ${city}`),
  name: city,
  city,
  ...place,
  member_ids: [],
}));

/**
 * `days` counts back from today, so 4 means four days ago. The details come last and override any
 * default; a post that isn't tied to a place must set coordinates to null itself, or it keeps the
 * San Francisco ones.
 */
const post = (looking_for: string, author: string, days: number, details: Partial<Post> = {}): Post => ({
  _id: postId(looking_for),
  creator_id: author,
  created_at: instant(-days),
  updated_at: instant(-days),
  looking_for,
  description: '',
  location: 'San Francisco, CA',
  vendor_types: ['photographer'],
  opportunity_type: 'other',
  status: 'active',
  dist_type: 'pin_location',
  coordinates: {lat: 37.775, lon: -122.419},
  min_budget: null,
  max_budget: null,
  event_date: null,
  liked_by: [],
  viewed_by: [],
  replies: [],
  ...details,
});

/**
 * Expects a position that exists in NAMES, 0 to 28; anything else fails on reading _id.
 */
const by = (index: number) => members[index]._id;
/**
 * The id comes from the text, so two replies with the same words would share one. Fractions of a
 * day are used to order replies after a post: 0.9, 0.8 and 0.5 days ago all follow a post made 1
 * day ago.
 */
const reply = (author: string, html_body: string, days: number) => ({
  _id: idOf(`reply ${html_body}`),
  created_at: instant(-days),
  sender_id: author,
  data: {html_body},
});

/**
 * Built on call because the posts hold dates relative to today. Between them they cover open,
 * sufficiently answered, fulfilled and booked posts.
 */
const demoPosts = () => [
  post('A second photographer for Saturday', ids.owner, 1, {
    description: 'Ten hours in Napa, two of them in the dark. Food and a ride are on us.',
    opportunity_type: 'paid_opportunity',
    min_budget: 400,
    max_budget: 800,
    event_date: day(4),
    liked_by: [by(0), by(3)],
    viewed_by: [by(0), by(1), by(3)],
    replies: [
      reply(by(0), 'I am free and know the place!', 0.9),
      reply(by(6), 'Me too, with my own lights.', 0.8),
      reply(ids.owner, 'Thank you both, I will call today.', 0.5),
    ],
  }),
  post('Styled shoot by the sea', by(0), 2, {
    description: 'Looking for a florist and someone for hair and makeup. Everyone gets the photos.',
    opportunity_type: 'collaboration',
    vendor_types: ['florist', 'hair_makeup'],
    liked_by: [ids.owner],
  }),
  post('Two free dates in June', by(2), 4, {opportunity_type: 'offer_services', vendor_types: ['florist']}),
  post('Coffee for newcomers', by(4), 6, {location: 'All Locations', dist_type: 'anywhere', coordinates: null}),
  post('A band for a garden party', by(7), 9, {opportunity_type: 'paid_opportunity', status: 'enough_replies'}),
  post('Drone videographer wanted', by(8), 12, {status: 'fulfilled_from_community'}),
  post('A studio for a rainy day', by(9), 15, {status: 'booked_from_community'}),
  post('An assistant for the winter', by(13), 20, {status: 'fulfilled_from_elsewhere'}),
];

/**
 * One portfolio project per creator, since the id depends only on the creator. The index varies
 * the name, the pictures and the dates; the project date is always 20 days before the record's
 * creation.
 */
const portfolioOf = (creator: string, index: number) => {
  // Index 0 starts at the vineyard and index 2 at the roses, which ends exactly on the last scene.
  // The index in the image path gives each portfolio its own image names.
  const pictures = SCENES.slice(index % 3, (index % 3) + 4).map(scene => ({
    ...imageOf(`${scene}-community-${index}`, scene),
    asset_type: 'image' as const,
  }));
  return {
    _id: idOf(`portfolio ${creator}`),
    creator_id: creator,
    created_at: instant(-100 - index),
    project_name: index % 2 ? 'An afternoon by the water' : 'Late summer in the vineyard',
    project_date: day(-120 - index),
    project_type: 'Wedding',
    description: 'Sixty guests, one long table.',
    location: 'Napa, CA',
    coordinates: [-122.287, 38.297] as [number, number],
    default_cover_image_id: pictures[0]._id,
    gallery_assets: pictures,
  };
};

export function seedCommunity(records: Records) {
  for (const member of members) records.put(communityMembers, member);
  for (const chapter of CHAPTERS) records.put(chapters, chapter);
  for (const entry of demoPosts()) records.put(posts, entry);
  // The owner comes first, followed by every second member. The index passed on is the place in
  // this combined list and not the member's position: member 4 is fourth and gets index 3.
  [ids.owner, ...members.filter((_member, index) => index % 2 === 0).map(({_id}) => _id)].forEach((id, index) => {
    records.put(portfolioProjects, portfolioOf(id, index));
  });

  records.change(users, ids.owner, {
    network: {
      company_name: 'Juniper Lane Studio',
      company_type_name: 'Photographer',
      vendor_type: 'photographer',
      city: 'Sausalito',
      state: {value: 'CA'},
      coordinates: TOWNS[0].coordinates,
      about: 'Quiet pictures of loud days.',
      company_brand_color: COLORS[0],
    },
  });
  // The direction is part of the id, so a connection from one person to another is a different
  // record from the one going back.
  const connect = (from_id: string, to_id: string, status: 'requested' | 'connected' | 'ignored') =>
    records.put(connections, {_id: idOf(`connection ${from_id} ${to_id}`), from_id, to_id, status});
  connect(ids.owner, by(0), 'connected');
  connect(ids.owner, by(1), 'requested');
  // Here the owner is on the receiving side, so this request and the ignored one below come from
  // members, unlike the two above.
  connect(by(2), ids.owner, 'requested');
  connect(by(3), ids.owner, 'ignored');
  // The place in the list sets the age of the view: member 0 was seen one day ago and member 7,
  // the last, five days ago.
  [0, 1, 2, 6, 7].forEach((index, place) => {
    const seen_id = by(index);
    records.put(profileViews, {
      _id: idOf(`view ${seen_id}`),
      user_id: ids.owner,
      seen_id,
      seen_at: instant(-place - 1),
    });
  });
}
