export const companyBindings = {
  CompanySelectActionSheet: {
    load: () =>
      import('./CompanySelectActionSheet/CompanySelectActionSheet').then(module => module.CompanySelectActionSheet),
    hasGestureRoot: true,
  },
  BlockingTOS: {load: () => import('./TermsOfService/BlockingTOS').then(module => module.BlockingTOS)},
  WebTOS: {load: () => import('./TermsOfService/WebTOS').then(module => module.WebTOS)},
  CompanyBrand: {load: () => import('./CompanyBrand/CompanyBrandScreen').then(module => module.CompanyBrandScreen)},
  CompanyBrandPreviewActionSheet: {
    load: () =>
      import('./CompanyBrand/CompanyBrandPreviewActionSheet').then(module => module.CompanyBrandPreviewActionSheet),
    hasGestureRoot: true,
  },
  BrandColorActionSheet: {
    load: () => import('./BrandColor/BrandColorActionSheet').then(module => module.BrandColorActionSheet),
    hasGestureRoot: true,
  },
  EditLogoActionSheet: {
    load: () => import('./CompanyBrand/EditLogo').then(module => module.EditLogo),
    hasGestureRoot: true,
  },
  ChooseOrTakePhotoActionSheet: {
    load: () => import('./ChooseOrTakePhoto/ChooseOrTakePhoto').then(module => module.ChooseOrTakePhoto),
    hasGestureRoot: true,
  },
  LibraryToolScreenView: {
    load: () => import('./Library/LibraryToolScreenView').then(module => module.LibraryToolScreenView),
    hasGestureRoot: true,
  },
  AttachFromLibraryScreenView: {
    load: () => import('./Library/AttachFromLibraryScreenView').then(module => module.AttachFromLibraryScreenView),
    hasGestureRoot: true,
  },
} as const;
