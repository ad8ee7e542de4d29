/*
 * Provides the manager for portfolio projects, resolving their class lazily.
 */
import {managerOf} from './base/managerOf';
import {NetworkProject} from './NetworkProject';

export const NetworkProjectManager = managerOf<NetworkProject>('NetworkProjectModel', () => NetworkProject);
