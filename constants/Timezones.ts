const zone = <Value extends string>(value: Value, displayName: string) => ({value, displayName});

/** Time zones by the abbreviations that the server stores. */
export const Timezones = {
  EDT: zone('EDT', 'EDT/EST'),
  CDT: zone('CDT', 'CDT/CST'),
  MDT: zone('MDT', 'MDT/MST'),
  PDT: zone('PDT', 'PDT/PST'),
  AKDT: zone('AKDT', 'AKDT/AKST'),
  HST: zone('HST', 'HST'),
  NST: zone('NST', 'NST/NDT'),
  AST: zone('AST', 'AST'),
} as const;
