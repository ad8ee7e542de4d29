import type {DEEP_LINKING_SUPPORTED} from '@/constants/DEEP_LINKING_SUPPORTED';

/** A link of the web application, and what the campaign that it came with told about it. */
export interface IncomingLink {
  /** The whole address. */
  link: string;
  /** Its path, without the ids: "/app/workspace/{id}". */
  transformedUrl: string;
  DLSubValue?: string;
  source?: string;
  campaign?: string;
  afSub1?: string;
  metaData?: Record<string, unknown>;
}

export interface LinkHandler {
  supported: DEEP_LINKING_SUPPORTED;
  /** Answers whether it has opened what the link names. */
  process(link: IncomingLink): boolean | Promise<boolean>;
}
