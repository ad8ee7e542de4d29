/**
 * Maps screen names to functions that load their components on demand. Each loader runs a dynamic
 * import and picks one named export from the module, so a screen's module is requested when its
 * loader is called and not when this table is built. Screens used by several kinds of file appear
 * under one key per kind, with the same loader behind them. The shared loaders and the pricing
 * group have to be defined before the exported table, which reads them as it is created.
 */
const loadFile = () => import('./Interact/FileInteract').then(module => module.FileInteract);
/**
 * Used for proposals, invoices and the invoice onboarding recap; the other three kinds open
 * through loadFile.
 */
const loadPayable = () => import('./Payable/PayableInteract').then(module => module.PayableInteract);

/**
 * The two picker loaders are separate because each kind of file has a key for the short list and
 * another for the expanded one.
 */
const loadPicker = () => import('./AttachList/AttachList').then(module => module.AttachList);
const loadPickerList = () => import('./AttachList/AttachExpendedList').then(module => module.AttachExpendedList);
const loadSettings = () => import('./Settings/FileSettings').then(module => module.FileSettings);
/**
 * One component serves all five kinds. It finds the kind from the stored file, so the key that
 * opened it makes no difference to the form.
 */
const loadSaveTemplate = () => import('./SidePages/SaveTemplate').then(module => module.SaveTemplate);

/** Proposals and invoices share each of these screens. */
const pricing = {
  AddItem: {load: () => import('./Pricing/AddItem').then(module => module.AddItem)},
  GrandTotal: {load: () => import('./Pricing/GrandTotal').then(module => module.GrandTotal)},
  ItemList: {load: () => import('./Pricing/ItemList/ItemList').then(module => module.ItemList)},
  MarkAsPaid: {load: () => import('./Pricing/MarkAsPaid').then(module => module.MarkAsPaid)},
  PaymentAndExpiration: {
    // The export name must match the component's name in its module; a renamed export would have
    // to be changed here as well.
    load: () => import('./Pricing/Settings/PaymentAndExpiration').then(module => module.PaymentAndExpiration),
  },
  PaymentDate: {load: () => import('./Pricing/PaymentDate/PaymentDate').then(module => module.PaymentDate)},
  PaymentPlan: {load: () => import('./Pricing/PaymentPlan/PaymentPlan').then(module => module.PaymentPlan)},
  PaymentReceipt: {load: () => import('./Pricing/PaymentReceipt').then(module => module.PaymentReceipt)},
  ServiceImageFull: {load: () => import('./Pricing/ServiceImageFull').then(module => module.ServiceImageFull)},
  SmartTime: {load: () => import('./Pricing/PaymentDate/SmartTime').then(module => module.SmartTime)},
};

/**
 * The keys are the names by which screens are looked up, and they need not match the component:
 * SmartFieldEdit loads SmartFieldCustomize, and ClientView loads ClientScreenView. ProposalAddItem
 * and InvoiceAddItem hold the very same object, so a change to a pricing entry affects both kinds.
 * The const assertion keeps the exact keys in the type and makes the entries read-only for the
 * compiler, with no effect at run time.
 */
export const classicFilesBindings = {
  FileChooserList: {
    load: () => import('./FileChooserList/FileChooserList').then(module => module.FileChooserList),
  },
  QuestionnaireAttachList: {load: loadPicker},
  QuestionnaireAttachExpendedList: {load: loadPickerList},
  QuestionnaireInteract: {load: loadFile},
  QuestionnaireSaveTemplate: {load: loadSaveTemplate},
  QuestionnaireSettings: {load: loadSettings},
  BrochureAttachList: {load: loadPicker},
  BrochureAttachExpendedList: {load: loadPickerList},
  BrochureInteract: {load: loadFile},
  BrochureSaveTemplate: {load: loadSaveTemplate},
  BrochureSettings: {load: loadSettings},
  AgreementAttachList: {load: loadPicker},
  AgreementAttachExpendedList: {load: loadPickerList},
  AgreementInteract: {load: loadFile},
  AgreementSaveTemplate: {load: loadSaveTemplate},
  AgreementSettings: {load: loadSettings},
  PaymentsWebView: {
    load: () => import('./SidePages/PaymentsWebViewScreen').then(module => module.PaymentsWebViewScreen),
  },
  ProposalAttachList: {load: loadPicker},
  ProposalAttachExpendedList: {load: loadPickerList},
  ProposalInteract: {load: loadPayable},
  ProposalSaveTemplate: {load: loadSaveTemplate},
  ProposalSettings: {load: loadSettings},
  ProposalAddItem: pricing.AddItem,
  ProposalContract: {load: () => import('./Payable/ProposalContract').then(module => module.ProposalContract)},
  ProposalGrandTotal: pricing.GrandTotal,
  ProposalItemList: pricing.ItemList,
  ProposalMarkAsPaid: pricing.MarkAsPaid,
  ProposalPaymentAndExpiration: pricing.PaymentAndExpiration,
  ProposalPaymentDate: pricing.PaymentDate,
  ProposalPaymentPlan: pricing.PaymentPlan,
  ProposalPaymentReceipt: pricing.PaymentReceipt,
  ProposalServiceImageFull: pricing.ServiceImageFull,
  ProposalSmartTime: pricing.SmartTime,
  InvoiceAttachList: {load: loadPicker},
  InvoiceAttachExpendedList: {load: loadPickerList},
  InvoiceInteract: {load: loadPayable},
  InvoiceSaveTemplate: {load: loadSaveTemplate},
  InvoiceSettings: {load: loadSettings},
  InvoiceAddItem: pricing.AddItem,
  InvoiceGrandTotal: pricing.GrandTotal,
  InvoiceItemList: pricing.ItemList,
  InvoiceMarkAsPaid: pricing.MarkAsPaid,
  InvoicePaymentAndExpiration: pricing.PaymentAndExpiration,
  InvoicePaymentDate: pricing.PaymentDate,
  InvoicePaymentPlan: pricing.PaymentPlan,
  InvoicePaymentReceipt: pricing.PaymentReceipt,
  InvoiceServiceImageFull: pricing.ServiceImageFull,
  InvoiceSmartTime: pricing.SmartTime,
  ClientView: {load: () => import('./SidePages/ClientScreenView').then(module => module.ClientScreenView)},
  FileExpiration: {
    // This screen has a single key without a kind prefix, unlike the combined payment and
    // expiration screen, which is listed for proposals and for invoices.
    load: () => import('./Pricing/Settings/FileExpiration').then(module => module.FileExpiration),
  },
  SmartFieldEdit: {load: () => import('./SmartField/SmartFieldCustomize').then(module => module.SmartFieldCustomize)},
  SmartFieldName: {load: () => import('./SmartField/SmartFieldName').then(module => module.SmartFieldName)},
  SelectFileVersion: {load: () => import('./SidePages/SelectFileVersion').then(module => module.SelectFileVersion)},
  AddParticipantSignature: {
    // Resolves to a class component, as InvoiceSent does, while other side pages are functions.
    // The table treats both alike, since a loader only returns the export.
    load: () => import('./SidePages/AddParticipantSignature').then(module => module.AddParticipantSignature),
  },
  Discount: {load: () => import('./Adjustment/Discount').then(module => module.Discount)},
  EditTax: {load: () => import('./Adjustment/EditTax').then(module => module.EditTax)},
  InvoiceOnboardingRecap: {load: loadPayable},
  InvoiceSent: {load: () => import('./SidePages/InvoiceSent').then(module => module.InvoiceSent)},
} as const;
