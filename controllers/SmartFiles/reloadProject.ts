import {EVENT} from '@/constants/AppConstants/EVENT';
import {AppEventBus} from '@/core/AppEventBus';

/** The open project shows what has become of its files. */
export const reloadProject = () => AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_WORKSPACE);
