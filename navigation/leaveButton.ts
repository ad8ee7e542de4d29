import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';

/** Leads out of a screen: back to the one below it, or out of the modal in which it stands. */
export const leaveButton = (isPushed: boolean, {_BACK, _CLOSE}: {_BACK: string; _CLOSE: string}) => ({
  ...(isPushed ? {id: _BACK, icon: ICON_IMAGE.NAV_BAR._BACK} : {id: _CLOSE, icon: ICON_IMAGE.NAV_BAR._CLOSE}),
  color: Colors.GREY._TWO,
});
