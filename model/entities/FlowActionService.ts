import {Entity} from './base/Entity';

/**
 * The client has to choose services or book a time. Unlike other actions, this has no progress that could be counted.
 */
export class FlowActionService extends Entity {}
