import {notReady} from '@/src/routes/Binding';

const loadFile = () => import('./Interact/FileInteract').then(module => module.FileInteract);
const loadPayable = () => import('./Payable/PayableInteract').then(module => module.PayableInteract);

const loadPicker = () => import('./AttachList/AttachList').then(module => module.AttachList);
const loadPickerList = () => import('./AttachList/AttachExpendedList').then(module => module.AttachExpendedList);
const loadSettings = () => import('./Settings/FileSettings').then(module => module.FileSettings);
const loadSaveTemplate = () => import('./SidePages/SaveTemplate').then(module => module.SaveTemplate);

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
  ProposalAddItem: {load: notReady},
  ProposalContract: {load: () => import('./Payable/ProposalContract').then(module => module.ProposalContract)},
  ProposalGrandTotal: {load: notReady},
  ProposalItemList: {load: notReady},
  ProposalMarkAsPaid: {load: notReady},
  ProposalPaymentAndExpiration: {load: notReady},
  ProposalPaymentDate: {load: notReady},
  ProposalPaymentPlan: {load: notReady},
  ProposalPaymentReceipt: {load: notReady},
  ProposalServiceImageFull: {load: notReady},
  ProposalSmartTime: {load: notReady},
  InvoiceAttachList: {load: loadPicker},
  InvoiceAttachExpendedList: {load: loadPickerList},
  InvoiceInteract: {load: loadPayable},
  InvoiceSaveTemplate: {load: loadSaveTemplate},
  InvoiceSettings: {load: loadSettings},
  InvoiceAddItem: {load: notReady},
  InvoiceGrandTotal: {load: notReady},
  InvoiceItemList: {load: notReady},
  InvoiceMarkAsPaid: {load: notReady},
  InvoicePaymentAndExpiration: {load: notReady},
  InvoicePaymentDate: {load: notReady},
  InvoicePaymentPlan: {load: notReady},
  InvoicePaymentReceipt: {load: notReady},
  InvoiceServiceImageFull: {load: notReady},
  InvoiceSmartTime: {load: notReady},
  ClientView: {load: () => import('./SidePages/ClientScreenView').then(module => module.ClientScreenView)},
  FileExpiration: {load: notReady},
  SmartFieldEdit: {load: () => import('./SmartField/SmartFieldCustomize').then(module => module.SmartFieldCustomize)},
  SmartFieldName: {load: () => import('./SmartField/SmartFieldName').then(module => module.SmartFieldName)},
  SelectFileVersion: {load: () => import('./SidePages/SelectFileVersion').then(module => module.SelectFileVersion)},
  AddParticipantSignature: {
    load: () => import('./SidePages/AddParticipantSignature').then(module => module.AddParticipantSignature),
  },
  Discount: {load: () => import('./Adjustment/Discount').then(module => module.Discount), hasGestureRoot: true},
  EditTax: {load: () => import('./Adjustment/EditTax').then(module => module.EditTax), hasGestureRoot: true},
  InvoiceOnboardingRecap: {load: loadPayable},
  InvoiceSent: {load: () => import('./SidePages/InvoiceSent').then(module => module.InvoiceSent)},
} as const;
