import {notReady} from '@/src/routes/Binding';

export const builderBindings = {
  PagesReorder: {load: notReady, hasGestureRoot: true},
  GeneralErrorActionSheet: {load: notReady, hasGestureRoot: true},
  CantPublishWithoutChanges: {load: notReady, hasGestureRoot: true},
  HiddenPressedActionSheet: {load: notReady},
} as const;
