import {ABTests} from '@/constants/ABTests';
import {StatsigController} from '@/core/StatsigController';

/** Whether the member sees the newer of the two guides, which needs no button in the top bars. */
export const getIsNewSetupGuideVariant = () => StatsigController.getABTestResult(ABTests.SETUP_GUIDE).isTestVariant;
