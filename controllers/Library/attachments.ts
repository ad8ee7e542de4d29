import {EVENT} from '@/constants/AppConstants/EVENT';
import {IM_INTERESTED} from '@/constants/AppConstants/IM_INTERESTED';
import {AppEventBus} from '@/core/AppEventBus';

/** Something that goes along with a letter. */
export interface Attachment {
  type: string;
  item: object;
  isFromCompanyLibrary?: boolean;
}

const ATTACHED = ['file', 'image'];

/** What was attached from the device stays when the member chooses anew from the library. */
export const filterAttachmentsFromDevice = (entries: Attachment[] = []) =>
  entries.filter(({type, isFromCompanyLibrary}) => !isFromCompanyLibrary && ATTACHED.includes(type));

/** What a letter opens with that is written for these attachments. */
export const createAttachmentsDataToComposer = (entries: Attachment[], workspaceId: string) => ({
  isOpeningStandaloneFile: true,
  fileWrapper: {type: entries.some(({type}) => type === 'file') ? 'file' : 'image', item: entries},
  workspaceId,
  decisionType: IM_INTERESTED,
  postSendCallback: () => AppEventBus.asyncEmit(EVENT.MODAL._REFRESH_FEED),
});
