/**
 * Maps screen names to functions that load their components. Each `load` runs a dynamic import and
 * picks one named export, so this table loads a module only when its entry is called, and the
 * promise resolves to the component rather than the module. A failed import rejects that promise,
 * as nothing is caught here. The keys are separate from the component names, so a component can be
 * renamed without changing its key.
 */
export const smartFilesBindings = {
  FlowView: {
    // FlowPreviewScreen imports this module statically, so loading FlowPreview brings it in as
    // well. It is still evaluated once.
    load: () => import('./FlowView/FlowViewScreen').then(module => module.FlowViewScreen),
  },
  FlowPreview: {load: () => import('./Preview/FlowPreviewScreen').then(module => module.FlowPreviewScreen)},
  FlowInternalPreview: {
    // Takes `isActiveRevision` beside `componentId`, where FlowPreview takes a `data` object.
    load: () => import('./Preview/FlowInternalPreviewScreen').then(module => module.FlowInternalPreviewScreen),
  },
  FlowContract: {load: () => import('./Preview/FlowContractViewScreen').then(module => module.FlowContractViewScreen)},
  FlowAttachList: {load: () => import('../../ClassicFiles/AttachList/AttachList').then(module => module.AttachList)},
  FlowAttachExpendedList: {
    // The path leaves New/Flow by two levels and ends in src/routes/private/ClassicFiles.
    load: () => import('../../ClassicFiles/AttachList/AttachExpendedList').then(module => module.AttachExpendedList),
  },
  FlowActionDelete: {
    // This sheet and the next three take `componentId` and a `data` object with the callbacks for
    // the answers.
    load: () => import('./Sheets/FlowDeleteActionSheetScreen').then(module => module.FlowDeleteActionSheetScreen),
  },
  FlowActionClear: {
    load: () => import('./Sheets/FlowClearActionSheetScreen').then(module => module.FlowClearActionSheetScreen),
  },
  FlowActionRename: {
    // Serves two prompts: with `isChooseWorkspaceName` in its data, the same sheet asks for a
    // project name.
    load: () => import('./Sheets/FlowRenameActionSheetScreen').then(module => module.FlowRenameActionSheetScreen),
  },
  FlowActionCreateTemplate: {
    load: () =>
      import('./Sheets/FlowCreateTemplateActionSheetScreen').then(module => module.FlowCreateTemplateActionSheetScreen),
  },
  FlowGetUrl: {
    load: () => import('./Link/FlowGetUrlActionSheetScreen').then(module => module.FlowGetUrlActionSheetScreen),
  },
  SmartFileConfigure: {
    load: () => import('./Expiration/ConfigureSmartFileScreen').then(module => module.ConfigureSmartFileScreen),
  },
  SmartFileExpirtion: {
    load: () => import('./Expiration/ExpirationSmartFileScreen').then(module => module.ExpirationSmartFileScreen),
  },
  SmartFileExpiredReactivateActionSheets: {
    load: () =>
      import('./Expiration/ExpiredReactivateSmartFileActionSheets').then(
        module => module.ExpiredReactivateSmartFileActionSheets,
      ),
  },
  ExpireNowSmartFileActionSheet: {
    load: () =>
      import('./Expiration/ExpireNowSmartFileActionSheet').then(module => module.ExpireNowSmartFileActionSheet),
  },
  DisplayExpirationDateInfoActionSheet: {
    load: () =>
      import('./Expiration/DisplayExpirationDateInfoActionSheet').then(
        module => module.DisplayExpirationDateInfoActionSheet,
      ),
  },
  ExpirationMessageSmartFileActionSheet: {
    load: () =>
      import('./Expiration/ExpirationMessageSmartFileActionSheet').then(
        module => module.ExpirationMessageSmartFileActionSheet,
      ),
  },
  SmartFileSelectActionSheet: {
    // The path goes one level up, so the module is in New/FlowActionSheets.
    load: () =>
      import('../FlowActionSheets/Invoice/Items/SmartFileSelectActionSheet').then(
        module => module.SmartFileSelectActionSheet,
      ),
  },
  CreateFlow: {load: () => import('./Create/CreateFlowScreen').then(module => module.CreateFlowScreen)},
  TemplatesFolder: {load: () => import('./Create/TemplatesFolderScreen').then(module => module.TemplatesFolderScreen)},
  MyTemplates: {load: () => import('./Create/MyTemplates').then(module => module.MyTemplates)},
  Client2FATogglePager: {
    load: () => import('./ClientAuthentication/Client2FATogglePager').then(module => module.Client2FATogglePager),
  },
} as const;
