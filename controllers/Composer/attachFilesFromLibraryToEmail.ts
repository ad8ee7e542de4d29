import {EVENT} from '@/constants/AppConstants/EVENT';
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {AppEventBus} from '@/core/AppEventBus';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {ComposerViewController} from './ComposerViewController';

/** Writes to the people of a project, with files of the company library attached. */
export const attachFilesFromLibraryToEmail = (files: object, workspaceId: string, componentId: string) =>
  ComposerViewController.pushMessageComposerScreen(
    componentId,
    {
      workspaceId,
      decisionType: IM_INTERESTED,
      isOpeningStandaloneFile: true,
      files,
      postSendCallback: () => AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_FEED),
    },
    NavigationAdapter.ORDER._POP,
  );
