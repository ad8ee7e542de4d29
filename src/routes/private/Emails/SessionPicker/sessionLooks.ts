/**
 * Translates the codes in a session's data into words and colors for the picker. A code without an
 * entry gives undefined, as the value types say, so callers must allow for it: `detailsOf` leaves
 * such parts out.
 */
export const sessionTypes: Record<string, string | undefined> = {
  phone_call: 'Phone call',
  in_person: 'In-person',
  video_call: 'Video',
  other: 'Other',
};

export const windowTypes: Record<string, string | undefined> = {
  indefinitely: 'Indefinitely',
  rolling_window: 'Rolling window',
  fixed_date_range: 'Fixed date range',
};

/**
 * Each hue has a base color and two darker shades.
 */
export const colorDictionary: Record<string, string | undefined> = {
  purple: '#9759ff',
  'purple-shade-2': '#5a00f1',
  'purple-shade-3': '#3a009b',
  'light-blue': '#59b5ff',
  'light-blue-shade-2': '#0085f1',
  'light-blue-shade-3': '#00569b',
  red: '#ff5962',
  'red-shade-2': '#f1000d',
  'red-shade-3': '#9b0008',
  orange: '#fda55b',
  'orange-shade-2': '#ee6e03',
  'orange-shade-3': '#994702',
  'muted-blue': '#738dcb',
  'muted-blue-shade-2': '#3c5aa2',
  'muted-blue-shade-3': '#273a68',
  brown: '#e4c093',
  'brown-shade-2': '#ce8c39',
  'brown-shade-3': '#875a22',
  pink: '#ff95ed',
  'pink-shade-2': '#ff1cd8',
  'pink-shade-3': '#b60097',
};
