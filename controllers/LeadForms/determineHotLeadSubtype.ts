interface HotLead {
  /** Very likely to book. */
  cvr?: unknown;
  /** Likely to be worth much. */
  revenue?: unknown;
  isReferral?: unknown;
  budget?: unknown;
}

/** Why an inquiry is worth a quick answer. */
export function determineHotLeadSubtype({cvr, revenue, isReferral, budget}: HotLead = {}) {
  if (cvr && revenue) return 'both';
  if (cvr && isReferral) return 'cvr_referral';
  if (revenue && budget) return 'revenue_budget';
  if (cvr) return 'cvr';
  return revenue ? 'revenue' : null;
}
