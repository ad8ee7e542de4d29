/*
 * Maps builder states to the sheets that edit blocks, add elements or ask the member a question.
 * Each entry pairs a loader, which imports the component's module only when called, with a
 * function that picks the component's props from the shared builder context. `BuilderSheets`
 * merges this table with those for pages and invoices and looks up the sheet by `viewState`. The
 * props functions also decide what closing or declining means, by wiring these callbacks to
 * particular builder events.
 */
import {ViewState} from '@/constants/ViewState';
import {type BuilderSheetContext, blockProps, builderSheet} from '../builderSheet';
import type {SmartField} from './SmartField/smartFields';

/**
 * Resolves to the whole module, since five states each take a different component from it.
 * Repeated calls share one loaded module.
 */
const questions = () => import('../Messages/builderQuestions');
const recap = () => import('../Messages/RecapActionSheet').then(module => module.RecapActionSheet);

/**
 * Closing goes through `onBlockClose`; the sheet for adding an element takes the same props, so a
 * change here reaches it as well as both recaps.
 */
const recapProps = ({block, event}: BuilderSheetContext) => ({block, onClose: event.onBlockClose});

/**
 * `views` is keyed by `ViewState`, `blocks` by block type. `ViewState.BlockView` has no entry in
 * `views`, because `BuilderSheets` handles that state by block type and falls back to `anyBlock`
 * when no table names the type. In the questions, check `onClose` and `onDecline` separately: the
 * publish question tells them apart, while the one about informing participants treats both as
 * closing without publishing.
 */
export const blockSheets = {
  views: {
    [ViewState.BottomView]: builderSheet(
      () => import('./IdleBar/BottomDefault').then(module => module.BottomDefault),
      ({flowId, builder, onScreenEvents}) => ({flowId, builder, onScreenEvents}),
    ),
    [ViewState.Move]: builderSheet(
      () => import('./Block/Move').then(module => module.Move),
      ({block, event}) => ({block, onClose: event.onActionSheetClose}),
    ),
    [ViewState.AddElement]: builderSheet(
      () => import('./Add/AddElementActionSheets').then(module => module.AddElementActionSheets),
      recapProps,
    ),
    [ViewState.AddComposition]: builderSheet(
      () => import('./Add/AddNewBlockActionSheets').then(module => module.AddNewBlockActionSheets),
      ({builder, event}) => ({page: builder.selectedPage, pages: builder.pages, onClose: event.onBlockClose}),
    ),
    [ViewState.SmartField]: builderSheet(
      () => import('./SmartField/SmartFieldActionSheet').then(module => module.SmartFieldActionSheet),
      // In this state, the web page has reported a smart field instead of a block.
      ({block, event}) => ({smartFieldBlock: block as object as SmartField, onClose: event.onBlockClose}),
    ),
    [ViewState.PaymentsRecap]: builderSheet(recap, recapProps),
    [ViewState.ServicesRecap]: builderSheet(recap, recapProps),
    [ViewState.PaymentTBD]: builderSheet(
      () => import('../Messages/PayBlockTBDActionSheet').then(module => module.PayBlockTBDActionSheet),
      ({event}) => ({onClose: event.onBlockClose}),
    ),
    [ViewState.PublishConfirm]: builderSheet(
      () => questions().then(module => module.ActionPublishConfirmationActionSheet),
      ({event}) => ({
        onClose: event.onPublishConfirmClose,
        onDecline: event.closeWithoutPublish,
        onDone: event.publish,
      }),
    ),
    [ViewState.InformParticipantsConfirm]: builderSheet(
      () => questions().then(module => module.ActionInformParticipantsActionSheet),
      ({event}) => ({
        onClose: event.closeWithoutPublish,
        onDecline: event.closeWithoutPublish,
        onDone: event.informParticipants,
      }),
    ),
    [ViewState.EditSignedContract]: builderSheet(
      () => questions().then(module => module.ActionEditSignedContractActionSheet),
      ({event}) => ({
        onClose: event.editSignedRespondNegative,
        onDecline: event.editSignedRespondNegative,
        onDone: event.editSignedRespondPositive,
      }),
    ),
    [ViewState.EditCompletedFlowMessage]: builderSheet(
      () => questions().then(module => module.ActionEditCompletedFlowActionSheet),
      ({event}) => ({onClose: event.onBlockClose, onDone: event.onBlockClose}),
    ),
    [ViewState.ClientChanges]: builderSheet(
      () => questions().then(module => module.ClientChangesActionSheet),
      ({event}) => ({onClose: event.onBlockClose, onDone: event.onMergeChanges}),
    ),
    [ViewState.OnboardingStart]: builderSheet(
      () => import('./OnboardingButtonView').then(module => module.OnboardingButtonView),
      ({flowId}) => ({flowId}),
    ),
  },
  blocks: {},
  anyBlock: builderSheet(
    () => import('./Block/BlockView').then(module => module.BlockView),
    context => ({
      ...blockProps(context),
      onChoseImage: context.event.onChoseImage,
      onDeleteImage: context.event.onDeleteImage,
    }),
  ),
};
