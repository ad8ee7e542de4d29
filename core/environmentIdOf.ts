/*
 * Finds the id of an environment from the text selected for it. The fixed entries take precedence
 * over a match by description, and an unknown selection gives undefined.
 */
import {QN_DOMAIN} from '@/constants/AppConstants/QN_DOMAIN';
import {QN_DOMAIN_SELECT} from '@/constants/AppConstants/QN_DOMAIN_SELECT';
import {Environments} from './Environments';

const FIXED: Record<string, number> = {
  [QN_DOMAIN_SELECT._PRODUCTION]: QN_DOMAIN._PRODUCTION_SERVER,
  [QN_DOMAIN_SELECT._QA]: QN_DOMAIN._QA_STAGING_SERVER,
  [QN_DOMAIN_SELECT._LOCALHOST_SIMULATOR]: QN_DOMAIN._LOCALHOST_SIMULATOR,
  [QN_DOMAIN_SELECT._LOCALHOST_DEVICE]: QN_DOMAIN._LOCALHOST_DEVICE,
};

export const environmentIdOf = (selection: string): number | undefined =>
  FIXED[selection] ?? Object.values(Environments).find(({description}) => description === selection)?.id;
