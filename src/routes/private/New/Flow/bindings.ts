import {notReady} from '@/src/routes/Binding';

export const smartFilesBindings = {
  FlowView: {
    load: () => import('./FlowView/FlowViewScreen').then(module => module.FlowViewScreen),
    hasGestureRoot: true,
  },
  FlowPreview: {load: notReady},
  FlowInternalPreview: {load: notReady},
  FlowContract: {load: notReady},
  FlowAttachList: {load: notReady},
  FlowAttachExpendedList: {load: notReady},
  FlowActionDelete: {load: notReady, hasGestureRoot: true},
  FlowActionClear: {load: notReady, hasGestureRoot: true},
  FlowActionRename: {load: notReady, hasGestureRoot: true},
  FlowActionCreateTemplate: {load: notReady, hasGestureRoot: true},
  FlowGetUrl: {load: notReady, hasGestureRoot: true},
  SmartFileConfigure: {load: notReady, hasGestureRoot: true},
  SmartFileExpirtion: {load: notReady, hasGestureRoot: true},
  SmartFileExpiredReactivateActionSheets: {load: notReady, hasGestureRoot: true},
  ExpireNowSmartFileActionSheet: {load: notReady, hasGestureRoot: true},
  DisplayExpirationDateInfoActionSheet: {load: notReady, hasGestureRoot: true},
  ExpirationMessageSmartFileActionSheet: {load: notReady, hasGestureRoot: true},
  SmartFileSelectActionSheet: {load: notReady},
  CreateFlow: {load: notReady},
  TemplatesFolder: {load: notReady},
  MyTemplates: {load: notReady, hasGestureRoot: true},
  Client2FATogglePager: {load: notReady, hasGestureRoot: true},
} as const;
