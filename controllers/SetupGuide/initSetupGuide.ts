import {dateOfDay, dayKey} from '@/core/date/dayKeys';
import {daysBetween} from '@/core/date/daysBetween';
import {Log} from '@/core/Log';
import {StatsigController} from '@/core/StatsigController';
import {UserController} from '@/model/controllers/UserController';
import {rootStore} from '@/stores/rootStore';
import {getIsInSetupGuideDaysLimit} from './getIsInSetupGuideDaysLimit';
import {getIsNewSetupGuideVariant} from './getIsNewSetupGuideVariant';
import {getCompletedSteps, getSetupGuideData} from './guideEntries';
import {buildSetupGuideItems} from './setupGuideSteps';

/** Whether the member has closed the widget today. It appears again on the next day. */
function isWidgetDismissed() {
  const {closeMinimizedWidgetTimestamp: dismissedAt} = getSetupGuideData();
  return !!dismissedAt && daysBetween(new Date(dismissedAt), startOfToday()) < 1;
}

export const startOfToday = () => dateOfDay(dayKey(new Date()) as string);

/** Only for the owner of a company. Rejects if the member's record can't be loaded. */
export async function initSetupGuide() {
  const {isCompanyOwner} = await UserController.refreshConnectedUser(true);
  await StatsigController.whenUpdated();
  const isNewVariant = getIsNewSetupGuideVariant();
  Log.log('The newer setup guide:', isNewVariant);
  if (!isCompanyOwner) return;

  rootStore.setupGuideStore.setSetupGuideData({
    setupGuideItems: buildSetupGuideItems(getCompletedSteps()),
    showWidget: isNewVariant && getIsInSetupGuideDaysLimit() && !isWidgetDismissed(),
  });
}
