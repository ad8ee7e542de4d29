/*
 * Holds how many signatures a contract action has and needs.
 */
import {entityWith} from './base/entityWith';
import {always} from './base/fields';

export class FlowActionContract extends entityWith({
  signaturesSigned: always<number>(),
  totalSignatures: always<number>(),
}) {}
