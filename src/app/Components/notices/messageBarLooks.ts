/*
 * Maps message bar types and notification schemes to a line color and font size. Kinds with the
 * same look share one object, so a change to it affects them all.
 */
import {MESSAGE_BAR} from '@/constants/AppConstants/MESSAGE_BAR';
import {NOTIFICATION} from '@/constants/AppConstants/NOTIFICATION';
import {Colors} from '@/constants/Colors';

const {_SUCCESS, _ERROR, _INFO} = NOTIFICATION.SCHEME;
const good = {lineColor: Colors.GREEN._ONE, fontSize: 16};
const bad = {lineColor: Colors._QUILLNEST_RED, fontSize: 16};
const info = {lineColor: Colors.BLUE._RUNNING, fontSize: 14};

/**
 * A key that isn't listed gives `undefined`, so callers need a fallback.
 */
export const messageBarLooks: Record<string, typeof good | typeof bad | typeof info | undefined> = {
  [MESSAGE_BAR._CREATION]: good,
  [MESSAGE_BAR._INQUIRY]: good,
  [MESSAGE_BAR._PAYMENT_PAID]: good,
  [MESSAGE_BAR._SUCCESS]: good,
  [_SUCCESS]: good,
  [MESSAGE_BAR._FAILURE]: bad,
  [_ERROR]: bad,
  [MESSAGE_BAR._INFO]: info,
  [MESSAGE_BAR._INFO_NO_VIEW]: info,
  [_INFO]: info,
};
