import {ABTests} from '@/constants/ABTests';
import {StatsigController} from '@/core/StatsigController';

/** Whether the experiment gives this member the newer setup guide, which has no button in the top bars. */
export const getIsNewSetupGuideVariant = () => StatsigController.getABTestResult(ABTests.SETUP_GUIDE).isTestVariant;
