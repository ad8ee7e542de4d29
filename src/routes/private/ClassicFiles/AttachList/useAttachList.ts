/*
 * Loads the sections of the picker and supplies its actions. The sources are requested side by
 * side, empty sections are dropped, and the result also records whether a request failed.
 * Returning to the screen loads them again. Entries tapped here and in the longer list both end in
 * `start`, which tracks the choice and then opens the file.
 */
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {type AttachListData, pushAttachExpendedFileList} from '@/controllers/ClassicFiles/attachLists';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnReturn} from '@/src/app/Components/screens/useOnReturn';
import {type AttachKind, type Entry, openFrom, type Source, wordsOf} from './attachKinds';
import {loadEntries} from './loadEntries';

export interface AttachListProps {
  componentId: string;
  data: AttachListData & {fileType: AttachKind};
}

/**
 * Sets the order of the sections on screen and, by index, links each result to its source.
 */
const SOURCES = ['draft', 'recent', 'template'] as const;
/** The number of entries in each section, until the member taps "See more". */
export const SHOWN = 3;
const MAX_RECENT = 10;

export function useAttachList({componentId, data}: AttachListProps) {
  const {fileType} = data;
  const screen = {...data, componentId};
  const words = wordsOf(fileType);
  // If the hook gives no `close`, a function that does nothing takes its place, so the button
  // handler can call it without a check.
  const {close = () => {}} = useCloseScreen(componentId);
  useNavigationScreen(componentId, {pageName: `${words.title} Attach List View`}, close, id => {
    if (id === words.screens.ATTACH_LIST._BACK || id === words.screens.ATTACH_LIST._CLOSE) close();
  });

  // Requests one entry more than is shown, to find out whether the section needs a "See more" link.
  const {data: loaded, reload} = useLoaded(async () => {
    // `allSettled` waits for all the requests and doesn't reject, so one failure costs only its
    // own section. With `Promise.all`, a failed request for drafts would also lose the templates.
    const results = await Promise.allSettled(SOURCES.map(source => loadEntries(screen, source, SHOWN + 1)));
    for (const result of results) if (result.status === 'rejected') Log.log('A picker lacks a section', result.reason);
    // Sources are attached before the empty sections are filtered out. Filtering first would shift
    // the indexes: without drafts, index 0 would hold the recent files but be labelled 'draft'.
    const sections = results.map((result, index) => ({
      source: SOURCES[index],
      entries: result.status === 'fulfilled' ? result.value : [],
    }));
    // If the drafts fail and two templates arrive, this gives one section and `hasFailed` as true.
    // The screen needs both to tell a failure from a member who has no files.
    return {
      sections: sections.filter(({entries}) => entries.length),
      hasFailed: results.some(({status}) => status === 'rejected'),
    };
  });

  useOnReturn(componentId, reload);

  const track = (action: string, properties: object) =>
    QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {
      page: words.page,
      file_type: fileType,
      ...properties,
    });
  const start = (source: Source | 'blank', entry?: Entry) => {
    track('start_file', {source});
    void openFrom(screen, source, entry);
  };

  return {
    words,
    loaded,
    reload,
    start,
    // The event carries `fileType` with the source and `file_type` with the kind of file; they are
    // separate keys, so neither replaces the other.
    showAll(source: Source) {
      track('see_more_templates_or_recent', {fileType: source});
      void pushAttachExpendedFileList(fileType, componentId, words.titles[source], {
        fileType,
        // Fetches again, because the recent files held here stop at 4. The longer list asks for up
        // to 10.
        getList: () => loadEntries(screen, source, MAX_RECENT),
        // Opens the file with the component id of this screen, not with that of the longer list.
        onPress: (entry: Entry) => start(source, entry),
      });
    },
  };
}
