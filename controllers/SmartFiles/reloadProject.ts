import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';

/** Loads the open project again, after one of its files has changed. */
export const reloadProject = () => AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
