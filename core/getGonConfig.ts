/*
 * Asks the server for its settings at each call and keeps no copy here. Every field is optional,
 * so callers must cope with missing ones.
 */
import {HTTPMethods} from '@/constants/HTTPMethods';
import {NetworkController} from './NetworkController';

export interface GonConfig {
  company_type_to_service_list?: Record<string, {name: string}[]>;
  non_event_company_type_enum?: string[];
  e2e_env?: unknown;
  statsig_e2e_tier?: string;
  staging_env_name?: string;
}

/** Settings that the server sends to every client. */
export const getGonConfig = () => NetworkController.request<GonConfig>('/api/gon', HTTPMethods._GET);
