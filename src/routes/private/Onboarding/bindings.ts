import {notReady} from '@/src/routes/Binding';

export const onboardingBindings = {
  SendTestFlow: {load: notReady},
  SendTestSuccessActionSheet: {load: notReady, hasGestureRoot: true},
  Services: {load: notReady},
  EditServiceView: {load: notReady},
} as const;
