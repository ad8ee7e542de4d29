/*
 * Turns feature variations into booleans. Only the exact text 'on' counts, so a boolean true, 'ON'
 * or a missing key gives false.
 */
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';

export function featuresVariationsOf(source: unknown) {
  const variations = toCamelCaseKeys<Record<string, unknown>>(source);
  return {
    oneFlowTemplates: variations.oneFlowTemplates === 'on',
    flowsFolders: variations.flowsFolders === 'on',
    flowsBlockFiles: variations.flowsBlockFiles === 'on',
    yearInReview2022: variations.yearInReview2022 === 'on',
    publicFlowsEnabled: variations.publicFlowsEnabled === 'on',
    financeAppEnabled: variations.financeApp === 'on',
  };
}
