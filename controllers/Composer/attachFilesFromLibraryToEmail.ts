import {type Attachment, createAttachmentsDataToComposer} from '@/controllers/Library/attachments';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {ComposerViewController} from './ComposerViewController';

/** Writes to the people of a project, with files of the company library attached. */
export const attachFilesFromLibraryToEmail = (files: Attachment[], workspaceId: string, componentId: string) =>
  ComposerViewController.pushMessageComposerScreen(
    componentId,
    createAttachmentsDataToComposer(files, workspaceId),
    NavigationAdapter.ORDER._POP,
  );
