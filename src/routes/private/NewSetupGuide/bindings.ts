import {notReady} from '@/src/routes/Binding';

export const newSetupGuideBindings = {
  SetupGuide: {load: notReady},
  NewSetupGuide: {load: () => import('./NewSetupGuide').then(module => module.NewSetupGuide)},
  SetupGuideDesktop: {load: notReady},
  DesktopEmailSuccessActionSheet: {
    load: () => import('./DesktopEmailSuccessActionSheet').then(module => module.DesktopEmailSuccessActionSheet),
    hasGestureRoot: true,
  },
} as const;
