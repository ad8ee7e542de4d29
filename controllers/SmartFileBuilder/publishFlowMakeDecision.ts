/*
 * Decides what the builder does once the page has answered a request to publish. The loading
 * overlay closes before the type is looked at, so an unknown type closes it too and changes
 * nothing else.
 */
import {EVENT} from '@/constants/AppConstants/EVENT';
import {FlowStatus} from '@/constants/FlowStatus';
import {ViewState} from '@/constants/ViewState';
import {WEBVIEW_API} from '@/constants/WEBVIEW_API';
import {AppEventBus} from '@/core/AppEventBus';
import {LoadingViewController} from '@/navigation/LoadingViewController';

const {_FLOW_PUBLISHED, _MERGE_AND_REVIEW, _SHARE_UPDATES_EMAIL} = WEBVIEW_API.FLOW.INBOUND.PUBLISH_FLOW;

interface Publishing {
  flowStatus?: string;
  publishType?: string;
  /**
   * Accepts just the two views that a publishing answer can lead to.
   */
  setViewState(state: typeof ViewState.ClientChanges | typeof ViewState.InformParticipantsConfirm): void;
  closeWithoutPublish(): void;
  informParticipantsByEmail(): void;
}

export function publishFlowMakeDecision({flowStatus, publishType, setViewState, ...screen}: Publishing) {
  LoadingViewController.dismissLoading();
  switch (publishType) {
    case _FLOW_PUBLISHED:
      AppEventBus.syncEmit(EVENT.FLOW._GENERATE_OR_UPDATE_URL);
      // A published draft leaves the builder; with any other status, even a missing one, the
      // member is asked about informing the participants.
      if (flowStatus === FlowStatus.DRAFT) screen.closeWithoutPublish();
      else setViewState(ViewState.InformParticipantsConfirm);
      break;
    case _MERGE_AND_REVIEW:
      setViewState(ViewState.ClientChanges);
      break;
    case _SHARE_UPDATES_EMAIL:
      screen.informParticipantsByEmail();
      break;
  }
}
