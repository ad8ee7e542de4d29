import type {DEEP_LINKING_SUPPORTED} from '@/constants/DEEP_LINKING_SUPPORTED';

export interface IncomingLink {
  link: string;
  /** The URL's path without ids, such as "/app/workspace/{id}". */
  transformedUrl: string;
  DLSubValue?: string;
  source?: string;
  campaign?: string;
  afSub1?: string;
  metaData?: Record<string, unknown>;
}

export interface LinkHandler {
  supported: DEEP_LINKING_SUPPORTED;
  /** Returns whether the link has opened something. */
  process(link: IncomingLink): boolean | Promise<boolean>;
}
