/**
 * Maps screen names to loaders that import a screen's module on demand and resolve to its
 * component. A module isn't imported from here until its load function is called. The then step is
 * needed because a dynamic import yields the whole module, while these components are named
 * exports.
 */
export const companyBindings = {
  CompanySelectActionSheet: {
    load: () =>
      import('./CompanySelectActionSheet/CompanySelectActionSheet').then(module => module.CompanySelectActionSheet),
  },
  BlockingTOS: {load: () => import('./TermsOfService/BlockingTOS').then(module => module.BlockingTOS)},
  WebTOS: {load: () => import('./TermsOfService/WebTOS').then(module => module.WebTOS)},
  CompanyBrand: {load: () => import('./CompanyBrand/CompanyBrandScreen').then(module => module.CompanyBrandScreen)},
  CompanyBrandPreviewActionSheet: {
    load: () =>
      import('./CompanyBrand/CompanyBrandPreviewActionSheet').then(module => module.CompanyBrandPreviewActionSheet),
  },
  BrandColorActionSheet: {
    load: () => import('./BrandColor/BrandColorActionSheet').then(module => module.BrandColorActionSheet),
  },
  EditLogoActionSheet: {
    // The key and the export have different names here: EditLogoActionSheet resolves to EditLogo.
    // Renaming the component means changing this line but not the key.
    load: () => import('./CompanyBrand/EditLogo').then(module => module.EditLogo),
  },
  ChooseOrTakePhotoActionSheet: {
    load: () => import('./ChooseOrTakePhoto/ChooseOrTakePhoto').then(module => module.ChooseOrTakePhoto),
  },
  LibraryToolScreenView: {
    load: () => import('./Library/LibraryToolScreenView').then(module => module.LibraryToolScreenView),
  },
  AttachFromLibraryScreenView: {
    load: () => import('./Library/AttachFromLibraryScreenView').then(module => module.AttachFromLibraryScreenView),
  },
} as const;
