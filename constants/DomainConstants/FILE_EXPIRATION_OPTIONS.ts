/**
 * Lists when a shared file can expire. The periods in weeks count from the send date, while
 * 'never' and 'now' do not depend on it.
 */
export const FILE_EXPIRATION_OPTIONS = [
  {value: 'never', displayText: 'Never expires', icon: 'lock-open'},
  {value: 'now', displayText: 'Expire now', icon: 'close'},
  {value: 'one_week', displayText: '1 week after send date', icon: 'clock'},
  {value: 'two_weeks', displayText: '2 weeks after send date', icon: 'clock'},
  {value: 'three_weeks', displayText: '3 weeks after send date', icon: 'clock'},
  {value: 'four_weeks', displayText: '4 weeks after send date', icon: 'clock'},
] as const;
