/** A record for the attention service: the member has opened a screen, or has become active or inactive. */
export interface AttentionRecord {
  sessionId: string;
  /** The number of this record within a period in which the member was active, from 0. */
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

/** Stored so that the next start can send the last record of a period if the app was closed before it could. */
export interface AttentionSnapshot {
  sessionId?: string;
  userId?: string | null;
  timestamp?: string;
  attentionPeriod?: number;
  inactivityStartTime?: string;
  lastLoggedUrl?: string;
  heartbeat?: string;
}
