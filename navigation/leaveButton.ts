import {ICON_IMAGE} from '@/constants/AppConstants/ICON_IMAGE';
import {Colors} from '@/constants/Colors';

/** The top bar's left button: "back" on a pushed screen, "close" on the first screen of a modal. */
export const leaveButton = (isPushed: boolean, {_BACK, _CLOSE}: {_BACK: string; _CLOSE: string}) => ({
  ...(isPushed ? {id: _BACK, icon: ICON_IMAGE.NAV_BAR._BACK} : {id: _CLOSE, icon: ICON_IMAGE.NAV_BAR._CLOSE}),
  color: Colors.GREY._TWO,
});
