import {ViewState} from '@/constants/ViewState';
import {type BuilderSheetContext, blockProps, builderSheet, notReady} from '../builderSheet';

const recapProps = ({block, event}: BuilderSheetContext) => ({block, onClose: event.onBlockClose});

/** The idle bar, questions, and sheets that serve every kind of block. */
export const blockSheets = {
  views: {
    [ViewState.BottomView]: builderSheet(
      async () => () => null,
      ({flowId, builder, event, onScreenEvents}) => {
        const {eventData, pages, selectedPage, isPageReady, isUndoRedo, actionsStack, isFlowValidationCheckPassed} =
          builder;
        const page = {pages, selectedPage, isPageReady, isFlowValidationCheckPassed};
        const data = {...eventData, ...page, flowId, onScreenEvents, isUndoRedo, actionsStack};
        return {data: {...data, onUndoAll: event.onUndoAll}};
      },
    ),
    [ViewState.Move]: builderSheet(notReady, ({block, event}) => ({block, onClose: event.onActionSheetClose})),
    [ViewState.AddElement]: builderSheet(notReady, recapProps),
    [ViewState.AddComposition]: builderSheet(notReady, ({flowId, builder, event}) => ({
      flowId,
      page: builder.selectedPage,
      onClose: event.onBlockClose,
    })),
    [ViewState.SmartField]: builderSheet(notReady, ({flowId, block, event}) => ({
      flowId,
      smartFieldBlock: block,
      onClose: event.onBlockClose,
    })),
    [ViewState.PaymentsRecap]: builderSheet(notReady, recapProps),
    [ViewState.ServicesRecap]: builderSheet(notReady, recapProps),
    [ViewState.PaymentTBD]: builderSheet(notReady, ({event}) => ({onClose: event.onBlockClose})),
    [ViewState.PublishConfirm]: builderSheet(notReady, ({event}) => ({
      onClose: event.onBlockClose,
      onDecline: event.closeWithoutPublish,
      onDone: event.publish,
    })),
    [ViewState.InformParticipantsConfirm]: builderSheet(notReady, ({event}) => ({
      onClose: event.closeWithoutPublish,
      onDecline: event.closeWithoutPublish,
      onDone: event.informParticipants,
    })),
    [ViewState.EditSignedContract]: builderSheet(notReady, ({event}) => ({
      onClose: event.editSignedRespondNegative,
      onDecline: event.editSignedRespondNegative,
      onDone: event.editSignedRespondPositive,
    })),
    [ViewState.EditCompletedFlowMessage]: builderSheet(notReady, ({event}) => ({
      onClose: event.onBlockClose,
      onDone: event.onBlockClose,
    })),
    [ViewState.ClientChanges]: builderSheet(notReady, ({event}) => ({
      onClose: event.onBlockClose,
      onDone: event.onMergeChanges,
    })),
    [ViewState.OnboardingStart]: builderSheet(notReady, ({flowId}) => ({flowId})),
  },
  blocks: {},
  /** For a block that has no sheet of its own. */
  anyBlock: builderSheet(notReady, context => ({
    ...blockProps(context),
    onChoseImage: context.event.onChoseImage,
    onDeleteImage: context.event.onDeleteImage,
  })),
};
