import {Entity} from './base/Entity';

/** Services to choose, or a time to book: there is nothing to count. */
export class FlowActionService extends Entity {}
