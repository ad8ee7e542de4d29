/*
 * Draws the picker from what `useAttachList` returns. A loader stands in until there is a result;
 * then comes either an empty state or the sections, each cut to `SHOWN` rows. Taps go back to the
 * hook: `start` gets the source and, unless it is blank, the entry, while `showAll` gets just the
 * source.
 */
import {Fragment} from 'react';
import {Pressable, ScrollView, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {GENERIC_ERROR} from '@/controllers/ClassicFiles/fileDetails';
import {Icon} from '@/src/app/Components/images/Icon';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {NewBrandLoader} from '@/src/app/Components/motion/NewBrandLoader';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {Typography} from '@/src/app/Components/texts/Typography';
import unplugged from '@/src/assets/illustrations/error-unplugged.svg';
import {EntryRow} from './EntryRow';
import {type AttachListProps, SHOWN, useAttachList} from './useAttachList';

/**
 * The keys must match the `source` values of the sections, which look up their link text here.
 */
const LINKS = {draft: 'See more drafts...', recent: 'See more recent...', template: 'See more templates...'};

/** Lets the member choose what a new file starts from: a blank file, a draft, a sent file or a template. */
export function AttachList(props: AttachListProps) {
  const {words, loaded, reload, start, showAll} = useAttachList(props);
  const {fileType} = props.data;
  // Applies to the line above the sections and to the button of the empty state, so a brochure
  // gets neither.
  const canStartFromBlank = fileType !== 'brochure';

  if (!loaded) return <NewBrandLoader />;
  // The hook drops sections without entries, so a length of 0 means that no source gave anything.
  if (!loaded.sections.length) {
    // A failure is shown only when there is nothing to list. If the drafts fail but two templates
    // arrive, the templates appear without an error.
    if (loaded.hasFailed) {
      return <EmptyState picture={unplugged} title={GENERIC_ERROR} button={{text: 'TRY AGAIN', onPress: reload}} />;
    }
    const button = canStartFromBlank ? {text: 'START FROM BLANK', onPress: () => start('blank')} : undefined;
    return <EmptyState picture={words.picture} text={words.emptyText} button={button} />;
  }

  // The rows and the link depend on the same count. With 4 entries `slice` keeps 3 and the link
  // appears; with exactly 3 all are visible and there is no link.
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      {canStartFromBlank ? <Line icon="blank-file" text="Start from blank" onPress={() => start('blank')} /> : null}
      {loaded.sections.map(({source, entries}) => (
        <Fragment key={source}>
          <SettingsGroupTitle text={words.headings[source]} />
          {entries.slice(0, SHOWN).map(entry => (
            <EntryRow key={entry.id} entry={entry} fileType={fileType} onPress={() => start(source, entry)} />
          ))}
          {entries.length > SHOWN ? <Line text={LINKS[source]} onPress={() => showAll(source)} /> : null}
        </Fragment>
      ))}
    </ScrollView>
  );
}

/**
 * Serves both the blank line, which has an icon, and the "See more" links, which have none. While
 * the row isn't pressed the style array holds `false`, which React Native ignores.
 */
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
