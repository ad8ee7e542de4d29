import {useEffect, useRef} from 'react';
import {Pressable, ScrollView, StyleSheet} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {type AttachListData, pushAttachExpendedFileList} from '@/controllers/ClassicFiles/attachLists';
import {TROUBLE} from '@/controllers/ClassicFiles/fileDetails';
import {Log} from '@/core/Log';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {EmptyPlace} from '@/src/app/Components/EmptyPlace';
import {Icon} from '@/src/app/Components/Icon';
import {NewBrandLoader} from '@/src/app/Components/NewBrandLoader';
import {PaperText} from '@/src/app/Components/PaperText';
import {SettingsGroupTitle} from '@/src/app/Components/SettingsGroupTitle';
import {Typography} from '@/src/app/Components/Typography';
import {useIsInSight} from '@/src/app/Components/useIsInSight';
import {useLoaded} from '@/src/app/Components/useLoaded';
import {useNavigationScreen} from '@/src/app/Components/useNavigationScreen';
import {useWayBack} from '@/src/app/Components/useWayBack';
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';
import {type AttachKind, type Entry, openFrom, type Source, wordsOf} from './attachKinds';
import {EntryRow} from './EntryRow';
import {loadEntries} from './loadEntries';

const SHOWN = 3;
const MOST_RECENT = 10;
const SOURCES = ['draft', 'recent', 'template'] as const;

interface AttachListProps {
  componentId: string;
  data: AttachListData & {fileType: AttachKind};
}

/** What a new file of a kind starts from: nothing, a draft, a file that was sent, a template. */
export function AttachList({componentId, data}: AttachListProps) {
  const {fileType} = data;
  const screen = {...data, componentId};
  const words = wordsOf(fileType);
  const {close = () => {}} = useWayBack(componentId);
  const analytics = {
    mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
    eventName: words.page,
    pageName: `${words.title} Attach List View`,
  };
  useNavigationScreen(componentId, analytics, close, id => {
    if (id === words.screens.ATTACH_LIST._BACK || id === words.screens.ATTACH_LIST._CLOSE) close();
  });

  // One more than is shown tells whether there are more.
  const {data: loaded, reload} = useLoaded(async () => {
    const answers = await Promise.allSettled(SOURCES.map(source => loadEntries(screen, source, SHOWN + 1)));
    for (const answer of answers) if (answer.status === 'rejected') Log.log('A picker lacks a section', answer.reason);
    return {
      hasFailed: answers.some(({status}) => status === 'rejected'),
      sections: answers.map((answer, index) => ({
        source: SOURCES[index],
        entries: answer.status === 'fulfilled' ? answer.value : [],
      })),
    };
  });

  const isInSight = useIsInSight(componentId);
  const wasCovered = useRef(false);
  useEffect(() => {
    if (isInSight && wasCovered.current) void reload();
    wasCovered.current = !isInSight;
  }, [isInSight, reload]);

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
  const showAll = (source: Source) => {
    track('see_more_templates_or_recent', {fileType: source});
    void pushAttachExpendedFileList(fileType, componentId, words.titles[source], {
      fileType,
      getList: () => loadEntries(screen, source, MOST_RECENT),
      onPress: (entry: Entry) => start(source, entry),
    });
  };

  if (!loaded) return <NewBrandLoader />;
  const hasEntries = loaded.sections.some(({entries}) => entries.length);
  const canStartFromBlank = fileType !== 'brochure';
  if (!hasEntries && loaded.hasFailed) {
    return <EmptyPlace picture={unplugged} title={TROUBLE} button={{text: 'TRY AGAIN', onPress: reload}} />;
  }
  if (!hasEntries) {
    const button = canStartFromBlank ? {text: 'START FROM BLANK', onPress: () => start('blank')} : undefined;
    return <EmptyPlace picture={words.picture} text={words.emptyText} button={button} />;
  }

  const headings = {draft: 'Use a draft', recent: `Use a recent ${words.name}`, template: 'Use a template'};
  const links = {
    draft: 'See more drafts...',
    recent: 'See more recent...',
    template: 'See more templates...',
  };
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      {canStartFromBlank ? <Line icon="blank-file" text="Start from blank" onPress={() => start('blank')} /> : null}
      {loaded.sections.map(({source, entries}) =>
        entries.length ? (
          <Section key={source} title={headings[source]}>
            {entries.slice(0, SHOWN).map(entry => (
              <EntryRow key={entry.id} entry={entry} fileType={fileType} onPress={() => start(source, entry)} />
            ))}
            {entries.length > SHOWN ? <Line text={links[source]} onPress={() => showAll(source)} /> : null}
          </Section>
        ) : null,
      )}
    </ScrollView>
  );
}

const Section = ({title, children}: {title: string; children: React.ReactNode}) => (
  <>
    <SettingsGroupTitle text={title} />
    {children}
  </>
);

const Line = ({icon, text, onPress}: {icon?: string; text: string; onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.line, pressed && styles.pressed]}
  >
    {icon ? <Icon name={icon} color={Colors.BLUE._THREE} /> : null}
    <PaperText style={[Typography.body16, styles.action]}>{text}</PaperText>
  </Pressable>
);

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  content: {paddingBottom: 32},
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 54,
    paddingHorizontal: 16,
    backgroundColor: Colors.WHITE._ONE,
  },
  pressed: {backgroundColor: Colors.GREY._FIVE},
  action: {color: Colors.BLUE._THREE},
});
