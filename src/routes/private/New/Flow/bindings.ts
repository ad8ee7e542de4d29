import {notReady} from '@/src/routes/Binding';

export const smartFilesBindings = {
  FlowView: {
    load: () => import('./FlowView/FlowViewScreen').then(module => module.FlowViewScreen),
    hasGestureRoot: true,
  },
  FlowPreview: {load: () => import('./Preview/FlowPreviewScreen').then(module => module.FlowPreviewScreen)},
  FlowInternalPreview: {
    load: () => import('./Preview/FlowInternalPreviewScreen').then(module => module.FlowInternalPreviewScreen),
  },
  FlowContract: {load: () => import('./Preview/FlowContractViewScreen').then(module => module.FlowContractViewScreen)},
  FlowAttachList: {load: notReady},
  FlowAttachExpendedList: {load: notReady},
  FlowActionDelete: {
    load: () => import('./Sheets/FlowDeleteActionSheetScreen').then(module => module.FlowDeleteActionSheetScreen),
    hasGestureRoot: true,
  },
  FlowActionClear: {
    load: () => import('./Sheets/FlowClearActionSheetScreen').then(module => module.FlowClearActionSheetScreen),
    hasGestureRoot: true,
  },
  FlowActionRename: {
    load: () => import('./Sheets/FlowRenameActionSheetScreen').then(module => module.FlowRenameActionSheetScreen),
    hasGestureRoot: true,
  },
  FlowActionCreateTemplate: {
    load: () =>
      import('./Sheets/FlowCreateTemplateActionSheetScreen').then(module => module.FlowCreateTemplateActionSheetScreen),
    hasGestureRoot: true,
  },
  FlowGetUrl: {load: notReady, hasGestureRoot: true},
  SmartFileConfigure: {load: notReady, hasGestureRoot: true},
  SmartFileExpirtion: {load: notReady, hasGestureRoot: true},
  SmartFileExpiredReactivateActionSheets: {load: notReady, hasGestureRoot: true},
  ExpireNowSmartFileActionSheet: {load: notReady, hasGestureRoot: true},
  DisplayExpirationDateInfoActionSheet: {load: notReady, hasGestureRoot: true},
  ExpirationMessageSmartFileActionSheet: {load: notReady, hasGestureRoot: true},
  SmartFileSelectActionSheet: {load: notReady},
  CreateFlow: {load: () => import('./Create/CreateFlowScreen').then(module => module.CreateFlowScreen)},
  TemplatesFolder: {load: () => import('./Create/TemplatesFolderScreen').then(module => module.TemplatesFolderScreen)},
  MyTemplates: {load: () => import('./Create/MyTemplates').then(module => module.MyTemplates), hasGestureRoot: true},
  Client2FATogglePager: {load: notReady, hasGestureRoot: true},
} as const;
