/**
 * Builds one list of business types from three groups of names, where the types of a group share
 * the same marks. `rows` turns a group into rows, and the spreads join the groups in order. Other
 * constants then filter the list by its marks or index it by `type` or `displayName`. A type may
 * occur in two groups, so `type` alone does not identify a row.
 */
export interface CreativeType {
  /**
   * Not unique: 'catering' and 'virtual_assistant' occur in both the second and the third group.
   */
  type: string;
  /**
   * Also serves as a lookup key, so changing a label changes what EXTENDED_CREATIVE_TYPES_MAP_DN
   * finds.
   */
  displayName: string;
  /** Members of the community can tag posts with this type and search for members of this type. */
  supported: boolean;
  /**
   * Either true or absent, so a test for `=== false` would match nothing.
   */
  isCompanyType?: true;
}

/**
 * Copies the same marks onto each name and keeps the order in which the names are written. For
 * example, `{venue: 'Venue'}` with `{supported: true}` gives `{type: 'venue', displayName:
 * 'Venue', supported: true}`.
 */
const rows = (names: Record<string, string>, marks: Omit<CreativeType, 'type' | 'displayName'>): CreativeType[] =>
  Object.entries(names).map(([type, displayName]) => ({type, displayName, ...marks}));

/**
 * Order matters to lookups: where a type repeats, the row from the later group wins.
 */
export const EXTENDED_CREATIVE_TYPES: readonly CreativeType[] = [
  ...rows(
    {
      event_planner: 'Planning',
      venue: 'Venue',
      photographer: 'Photographer',
      rental: 'Rentals',
      florist: 'Floral Design',
      stationery: 'Stationery',
      other: 'Other',
      fashion: 'Fashion / Accessories',
      photo_booth: 'Photo Booth',
      cinematography: 'Videography',
      event_lighting: 'Lighting / AV',
      officiant: 'Officiant',
      marketing: 'Marketing / PR',
      visual_artist: 'Visual Art',
      blogger: 'Blogging',
      business_consultant: 'Business Consulting',
      calligrapher: 'Calligraphy',
      interior_designer: 'Interior Design',
      graphic_designer: 'Graphic Design',
      maker_artisan: 'Maker / Artisan',
      web_designer: 'Web Design',
    },
    {supported: true, isCompanyType: true},
  ),
  ...rows(
    {
      musician: 'Musician',
      hair_design: 'Hair Design',
      makeup_artist: 'Makeup Artist',
      entertainment: 'Entertainment',
      dj: 'DJ',
      bar_services: 'Bar Services',
      catering: 'Catering Services',
      bakery: 'Bakery',
      desserts: 'Desserts / Cakes',
      fireworks: 'Fireworks',
      architecture: 'Architecture',
      attire_rentals: 'Attire Rentals',
      author_writer: 'Author / Writer',
      copywriter: 'Copywriter',
      crafting: 'Crafting',
      ceramics: 'Ceramics',
      branding: 'Branding',
      hand_lettering: 'Hand Lettering',
      fiber_art: 'Fiber Art',
      jewelry: 'Jewelry',
      merchandiser: 'Merchandiser / Boutique Owner',
      photo_editing: 'Photo Editing',
      product_designer: 'Product Design',
      publishing: 'Publishing',
      styling: 'Styling',
      strategy: 'Strategy',
      virtual_assistant: 'Virtual Assistant',
      web_developer: 'Web Developer',
      illustration: 'Illustration',
      transportation: 'Transportation',
    },
    {supported: true},
  ),
  ...rows(
    {
      cake: 'Bakery / Dessert',
      hair_makeup: 'Hair / Makeup',
      dj_musician: 'Entertainment / DJ',
      caterer: 'Food & Drinks',
      accounting: 'Bookkeeping / Accounting',
      catering: 'Catering',
      coaching: 'Coaching',
      wellness: 'Health & Wellness',
      agency: 'Agency / Franchise',
      doula: 'Doula',
      contractor: 'Contractor / Home Improvement',
      freelance: 'Freelance',
      virtual_assistant: 'Virtual Assistant',
      education: 'Education / Tutoring',
      real_estate: 'Real Estate',
      social_media: 'Social Media',
      landscape: 'Lawn / Landscaping',
      cleaning: 'Cleaning / Maintenance',
    },
    {supported: false, isCompanyType: true},
  ),
];
