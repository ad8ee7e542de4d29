import {_VENDOR_TYPE_OTHER} from '@/constants/DomainConstants/_VENDOR_TYPE_OTHER';

export interface Industry {
  type: string;
  displayName: string;
}

export const VENDOR_TYPES_DATA: readonly Industry[] = [
  {type: 'photographer', displayName: 'Photographer'},
  {type: 'graphic_designer', displayName: 'Graphic design'},
  {type: 'business_consultant', displayName: 'Business consulting'},
  {type: 'event_planner', displayName: 'Event planner'},
  {type: 'cinematography', displayName: 'Videography'},
  {type: 'marketing', displayName: 'Marketing/PR'},
  {type: 'web_designer', displayName: 'Web design'},
  {type: 'florist', displayName: 'Floral design'},
  {type: 'dj_musician', displayName: 'DJ/Entertainment'},
  {type: 'hair_makeup', displayName: 'Hair & Makeup'},
  {type: 'cake', displayName: 'Bakery/Dessert'},
  {type: 'stationery', displayName: 'Stationery'},
  {type: 'venue', displayName: 'Venue'},
  {type: 'caterer', displayName: 'Food & Drinks'},
  {type: 'maker_artisan', displayName: 'Maker/Artisan'},
  {type: 'blogger', displayName: 'Blogging'},
  {type: 'calligrapher', displayName: 'Calligraphy'},
  {type: 'fashion', displayName: 'Fashion/Accessories'},
  {type: 'rental', displayName: 'Rentals/Photo booths'},
  {type: 'officiant', displayName: 'Officiant'},
  {type: 'event_lighting', displayName: 'Lighting/AV'},
  {type: 'visual_artist', displayName: 'Visual art'},
  {type: 'interior_designer', displayName: 'Interior design'},
  {type: 'accounting', displayName: 'Bookkeeping/Accounting'},
  {type: 'catering', displayName: 'Catering'},
  {type: 'coaching', displayName: 'Coaching'},
  {type: 'wellness', displayName: 'Health & Wellness'},
  {type: 'agency', displayName: 'Agency/Franchise'},
  {type: 'doula', displayName: 'Doula'},
  {type: 'contractor', displayName: 'Contractor/Home improvement'},
  {type: 'freelance', displayName: 'Freelance'},
  {type: 'virtual_assistant', displayName: 'Virtual assistant'},
  {type: 'education', displayName: 'Education/Tutoring'},
  {type: 'real_estate', displayName: 'Real estate'},
  {type: 'social_media', displayName: 'Social media'},
  {type: 'landscape', displayName: 'Lawn/Landscaping'},
  {type: 'cleaning', displayName: 'Cleaning/Maintenance'},
];

const PATTERN_SIGNS = /[-[\]/{}()*+?.\\^$|]/g;

/** Finds the industries whose name contains the typed words in the same order. */
export function industriesFor(search: string) {
  const words = search.toLowerCase().replace(PATTERN_SIGNS, '\\$&').split(/\s+/);
  const pattern = new RegExp(words.join('.*'));
  return VENDOR_TYPES_DATA.filter(({displayName}) => pattern.test(displayName.toLowerCase()));
}

/** Splits the name into the parts before, within and after the typed text. */
export function highlighted(name: string, search: string): [string, string, string] {
  const start = search ? name.toLowerCase().indexOf(search.toLowerCase()) : -1;
  if (start < 0) return [name, '', ''];
  const end = start + search.length;
  return [name.slice(0, start), name.slice(start, end), name.slice(end)];
}

export const ownIndustry = (text: string) => ({
  ..._VENDOR_TYPE_OTHER,
  displayName: `“${text}”`,
  specialDisplayName: text,
});
