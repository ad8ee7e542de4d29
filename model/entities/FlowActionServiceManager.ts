/*
 * Provides the manager for service action records, resolving their class lazily.
 */
import {managerOf} from './base/managerOf';
import {FlowActionService} from './FlowActionService';

export const FlowActionServiceManager = managerOf<FlowActionService>('FlowActionService', () => FlowActionService);
