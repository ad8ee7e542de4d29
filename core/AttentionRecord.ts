/** One step of a member, as the service's attention stream takes it. */
export interface AttentionRecord {
  sessionId: string;
  /** Counts the records of one period of attention, from 0. */
  attentionPeriod: number;
  eventType: string;
  userId: string | null;
  fromUrl: string | null;
  toUrl: string | null;
  host: string;
  timestamp: string;
  durationInSeconds: number;
  userAgent: string;
  isMobile: true;
}

/** What the next start needs to close a period that nobody could close. */
export interface AttentionSnapshot {
  sessionId?: string;
  userId?: string | null;
  /** Of the last record. */
  timestamp?: string;
  attentionPeriod?: number;
  inactivityStartTime?: string;
  lastLoggedUrl?: string;
  heartbeat?: string;
}
