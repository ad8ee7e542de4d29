interface HotLead {
  /** The lead is very likely to book. */
  cvr?: unknown;
  /** The project is likely to be worth a lot of money. */
  revenue?: unknown;
  isReferral?: unknown;
  budget?: unknown;
}

/** The reason why the member should reply to this inquiry quickly. Null if there is none. */
export function determineHotLeadSubtype({cvr, revenue, isReferral, budget}: HotLead = {}) {
  if (cvr && revenue) return 'both';
  if (cvr && isReferral) return 'cvr_referral';
  if (revenue && budget) return 'revenue_budget';
  if (cvr) return 'cvr';
  return revenue ? 'revenue' : null;
}
