/** Here MST and CST are zones without daylight saving time, not the standard time of the zones MDT and CDT. */
const zones = new Map([
  ['PDT', 'America/Los_Angeles'],
  ['MDT', 'America/Denver'],
  ['MST', 'America/Phoenix'],
  ['CST', 'America/Regina'],
  ['EDT', 'America/New_York'],
  ['CDT', 'America/Chicago'],
  ['HST', 'Pacific/Honolulu'],
  ['AKDT', 'America/Anchorage'],
  ['AST', 'America/Puerto_Rico'],
  ['ADT', 'America/Halifax'],
  ['NST', 'America/St_Johns'],
]);

export const getMomentTimezone = (abbreviation: string | null | undefined) => zones.get(abbreviation ?? '');
