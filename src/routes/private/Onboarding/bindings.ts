import {notReady} from '@/src/routes/Binding';

export const onboardingBindings = {
  SendTestFlow: {
    load: () =>
      import('@/src/routes/public/AltenrateOnboarding/SendTestFlow/SendTestFlow').then(module => module.SendTestFlow),
  },
  SendTestSuccessActionSheet: {
    load: () =>
      import('@/src/routes/public/AltenrateOnboarding/SendTestFlow/SendTestSuccessActionSheet').then(
        module => module.SendTestSuccessActionSheet,
      ),
    hasGestureRoot: true,
  },
  Services: {load: notReady},
  EditServiceView: {load: notReady},
} as const;
