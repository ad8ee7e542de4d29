import {EVENT} from '@/constants/AppConstants/EVENT';
import {generateListenerName} from '@/model/controllers/workspace/stages';
import {AppEventBus} from './AppEventBus';

/** Mistakes that the type check must find. Nothing of this runs. */
export const mistakes = {
  events() {
    const {syncEmit, instance} = AppEventBus;
    syncEmit(EVENT.COMPANY._SWITCH, {companyId: 'c1'});
    // @ts-expect-error another payload
    syncEmit(EVENT.COMPANY._SWITCH, 'c1');
    // @ts-expect-error no payload
    syncEmit(EVENT.COMPANY._SWITCH);
    // @ts-expect-error a payload that nobody reads
    syncEmit(EVENT.MODAL._REFRESH_WORKSPACE, true);
    // @ts-expect-error an event that nobody has described
    syncEmit('company.switched');
    // @ts-expect-error the stage comes as a text
    syncEmit(generateListenerName(EVENT.WORKSPACE._STAGE_UPDATED_REFRESH, 'w1'), 3);
    // @ts-expect-error a listener that expects something else
    instance.addListener(EVENT.COMPANY._SWITCH, (companyId: string) => companyId);
  },
};
