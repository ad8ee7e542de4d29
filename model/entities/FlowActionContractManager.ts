/*
 * Provides the manager for contract progress records, resolving their class lazily.
 */
import {managerOf} from './base/managerOf';
import {FlowActionContract} from './FlowActionContract';

export const FlowActionContractManager = managerOf<FlowActionContract>('FlowActionContract', () => FlowActionContract);
