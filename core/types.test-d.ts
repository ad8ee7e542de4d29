import {EVENT} from '@/constants/AppConstants/EVENT';
import {generateListenerName} from '@/model/controllers/workspace/stages';
import {AppEventBus} from './AppEventBus';

/** Mistakes that TypeScript must find. Never called. */
export const mistakes = {
  events() {
    const {syncEmit, instance} = AppEventBus;
    syncEmit(EVENT.COMPANY._SWITCH, {companyId: 'c1'});
    // @ts-expect-error a payload of another type
    syncEmit(EVENT.COMPANY._SWITCH, 'c1');
    // @ts-expect-error no payload
    syncEmit(EVENT.COMPANY._SWITCH);
    // @ts-expect-error a value that this event doesn't accept
    syncEmit(EVENT.MODAL._REFRESH_WORKSPACE, true);
    // @ts-expect-error an unknown event
    syncEmit('company.switched');
    // @ts-expect-error the id of the stage is a text
    syncEmit(generateListenerName(EVENT.WORKSPACE._STAGE_UPDATED_REFRESH, 'w1'), 3);
    // @ts-expect-error a listener for another type
    instance.addListener(EVENT.COMPANY._SWITCH, (companyId: string) => companyId);
  },
};
