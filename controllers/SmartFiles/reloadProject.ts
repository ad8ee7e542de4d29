/*
 * Emits the event that refreshes the workspace, and returns `asyncEmit`'s result.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';

export const reloadProject = () => AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
