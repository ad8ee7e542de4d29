import {managerOf} from './base/managerOf';
import {NonRealmDateCalcInfo} from './NonRealmDateCalcInfo';

export const NonRealmDateCalcInfoManager = managerOf<NonRealmDateCalcInfo>(
  'NonRealmDateCalcInfo',
  () => NonRealmDateCalcInfo,
);
