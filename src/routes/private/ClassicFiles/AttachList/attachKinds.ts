/*
 * Gathers what differs between the kinds of file in the picker: texts, pictures, button ids and
 * the way a file is opened. `wordsOf` derives the texts from a kind's title and name, with flows
 * handled apart because theirs don't come from `FILE_KINDS`. `openFrom` takes the picked source
 * and entry and calls the matching flow or classic file function, passing along the project and
 * the standalone flag.
 */
import {EntityUINames} from '@/constants/EntityUINames';
import {Screens} from '@/constants/Screens';
import type {AttachListData} from '@/controllers/ClassicFiles/attachLists';
import {FILE_KINDS, type FileType} from '@/controllers/ClassicFiles/fileKinds';
import {openExistingFile, openNewFile} from '@/controllers/ClassicFiles/openFile';
import {warnAboutUnsupportedPayments} from '@/controllers/ClassicFiles/warnAboutUnsupportedPayments';
import * as smartFiles from '@/controllers/SmartFiles/newSmartFile';
import {showExistingFlow} from '@/controllers/SmartFiles/showFlow';
import {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import brochure from '@/src/assets/illustrations/brochure-placeholder.svg';
import agreement from '@/src/assets/illustrations/contract-placeholder.svg';
import flow from '@/src/assets/illustrations/empty-generic.svg';
import invoice from '@/src/assets/illustrations/invoice-placeholder.svg';
import proposal from '@/src/assets/illustrations/proposal-placeholder.svg';
import questionnaire from '@/src/assets/illustrations/questionnaire-placeholder.svg';

export type AttachKind = FileType | 'flow';
export type Source = 'draft' | 'recent' | 'template';

/** A draft, a sent file or a template from which a new file can start. */
export interface Entry {
  id: string;
  title?: string;
  fileTitle?: string;
}

export interface AttachScreen extends AttachListData {
  componentId: string;
  fileType: AttachKind;
}

/**
 * `wordsOf` uses the kind itself as the key, so a new kind needs a picture here under exactly that
 * name.
 */
const PICTURES = {brochure, agreement, flow, invoice, proposal, questionnaire};

/**
 * For 'flow' the page is 'flow_list' and the title of the recent list is 'Recent Flows'. Other
 * kinds build the page from `name`, so changing a kind's name also changes the page that analytics
 * receives.
 */
export function wordsOf(fileType: AttachKind) {
  const isFlow = fileType === 'flow';
  const {title, name, screens} = isFlow
    ? {title: 'Flow', name: EntityUINames.SMART_FILE_SINGLE, screens: Screens.WORKSPACE_FILE.FLOW}
    : FILE_KINDS[fileType];
  const article = fileType === 'invoice' ? 'an' : 'a';
  const advice = fileType === 'invoice' ? '' : ' Go to the desktop app to begin';
  return {
    title,
    name,
    screens,
    page: `${isFlow ? 'flow' : name}_list`,
    picture: PICTURES[fileType],
    emptyText: `You never sent ${article} ${name} and don’t have any ${name} templates.${advice}`,
    headings: {draft: 'Use a draft', recent: `Use a recent ${name}`, template: 'Use a template'},
    titles: {
      draft: 'Drafts',
      recent: `Recent ${title}s`,
      template: isFlow ? `${EntityUINames.SMART_FILE_SINGLE_FIRST_CAPITAL} templates` : `${title} Templates`,
    },
  };
}

/** Opens a new file, or a draft. If no project is given, the member is asked to choose one. */
export function openFrom(screen: AttachScreen, source: Source | 'blank', entry?: Entry) {
  const {fileType, componentId, isOpeningStandaloneFile} = screen;
  // Turns null into undefined, so the functions below see a single value for "no project".
  const workspaceId = screen.workspaceId ?? undefined;
  const request = {componentId, workspaceId, isOpeningStandaloneFile};

  if (fileType === 'flow') {
    // A missing entry means that the member chose to start from blank.
    if (!entry) return smartFiles.openNewFile(request);
    if (source === 'template') return smartFiles.openTemplateFileDefault({...request, template: entry});
    // `loadEntries` returns no recent flows, so an entry that gets this far is a draft. It is
    // opened itself rather than used as the start of a new file.
    return showExistingFlow({flowId: entry.id, workspaceId, isOpeningStandaloneFile, isModal: false}, componentId);
  }
  if (!entry) return openNewFile({...request, fileType});
  // Also narrows the type for the payment check and for opening a draft. An entry of another class
  // skips that check.
  const isFile = entry instanceof NonRealmWorkspaceFile;
  // The app can't open files with recurring or milestone payments. Without this check, the server would make a copy
  // that the member can't open.
  if (isFile && warnAboutUnsupportedPayments(entry)) return;
  // A draft continues as the same file, so no new one is made. If the entry is not a
  // `NonRealmWorkspaceFile`, the `&&` stops and nothing opens.
  if (source === 'draft') return isFile && openExistingFile(entry, request, componentId);
  // The computed key tells the receiver what the entry is: 'recent' sends it as `recentFile`, and
  // 'template' sends it as `template`.
  return openNewFile({...request, fileType, [source === 'recent' ? 'recentFile' : 'template']: entry});
}
