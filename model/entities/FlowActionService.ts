import {Entity} from './base/Entity';

/** Unlike other actions, this has no progress that could be counted. */
export class FlowActionService extends Entity {}
