import {notReady} from '@/src/routes/Binding';

export const newSetupGuideBindings = {
  SetupGuide: {load: notReady},
  NewSetupGuide: {load: notReady},
  SetupGuideDesktop: {load: notReady},
  DesktopEmailSuccessActionSheet: {load: notReady, hasGestureRoot: true},
} as const;
