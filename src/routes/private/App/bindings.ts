/**
 * Maps screen names to functions that load their components. An `import()` runs only when its
 * `load` is called, so listing a screen here doesn't load its module, and `then` picks the one
 * export that is the component. A key is the name to look up and may differ from the export: `Web`
 * loads `WebView`. `as const` keeps the exact keys in the type and makes the entries read-only to
 * the type checker.
 */
export const appBindings = {
  NotAvailableActionSheet: {
    load: () => import('./NotAvailable/NotAvailableActionSheet').then(module => module.NotAvailableActionSheet),
  },
  ForceUpdate: {load: () => import('./UpdateGates/ForceUpdate').then(module => module.ForceUpdate)},
  SoftUpdate: {
    load: () => import('./UpdateGates/SoftUpdate').then(module => module.SoftUpdate),
  },
  Web: {load: () => import('./Web/WebView').then(module => module.WebView)},
  DefaultWebView: {
    load: () => import('./DefaultWebView/DefaultWebViewScreen').then(module => module.DefaultWebViewScreen),
  },
  HTML: {load: () => import('./SharedPages/HTML').then(module => module.HTML)},
  ShareableWeb: {load: () => import('./SharedPages/ShareableWeb').then(module => module.ShareableWeb)},
  Share: {load: () => import('@/src/app/Components/notices/Share').then(module => module.Share)},
  GeneralInfoActionSheet: {
    load: () => import('./GeneralInfo/GeneralInfoActionSheet').then(module => module.GeneralInfoActionSheet),
  },
  ConfirmDeclineScreen: {
    load: () => import('./ConfirmDecline/ConfirmDeclineScreen').then(module => module.ConfirmDeclineScreen),
  },
  ListPickerUltraActionSheet: {
    load: () => import('./ListPicker/ListPickerUltraActionSheet').then(module => module.ListPickerUltraActionSheet),
  },
  QNPhotoViewer: {
    load: () => import('@/src/app/Components/images/QNPhotoViewer').then(module => module.QNPhotoViewer),
  },
  ShouldNavigateDeepLinkingActionSheet: {
    load: () =>
      import('./FollowLink/ShouldNavigateDeepLinkingActionSheet').then(
        module => module.ShouldNavigateDeepLinkingActionSheet,
      ),
  },
} as const;
