/*
 * Holds the flags, the predicted segment and the trial of an account. The keys inside the trial
 * are converted to camel case when it is read.
 */
import {toCamelCaseKeys} from '@/core/toCamelCaseKeys';
import {entityWith} from './base/entityWith';
import {always, whenNotNull} from './base/fields';

export class NonRealmAccount extends entityWith({
  id: always<string>(),
  hasMultipleBrands: whenNotNull<boolean>(),
  predictedMemberSegment: whenNotNull<string>(),
  enableFlowFlag: whenNotNull<boolean>(),
  blockFilesFlag: whenNotNull<boolean>(),
  cardOnFileEnabled: whenNotNull<boolean>(),
  trial: whenNotNull({as: toCamelCaseKeys<{startDate?: string}>}),
}) {}
