/*
 * Searches chapters by city and hands the chosen one to the caller, then closes. Typing sets both
 * `text`, which the field shows, and `term`, which drives the load. The results show only while
 * the field is in search and `term` is long enough. A tap on a result goes through `choose`, which
 * either hands the chapter over at once or keeps it in state until the button confirms it. Both
 * ways end in `handOver`.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import type {Chapter} from '@/controllers/Community/CommunityService';
import {OpportunitiesController} from '@/controllers/Community/OpportunitiesController';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {LargeSearchField} from '@/src/app/Components/fields/places/LargeSearchField';
import {useLargeSearchField} from '@/src/app/Components/fields/places/useLargeSearchField';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {LoadedList} from '@/src/app/Components/lists/LoadedList';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {useCloseScreen} from '@/src/app/Components/screens/useCloseScreen';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import nothingFound from '@/src/assets/illustrations/empty-search.svg';

interface SelectVdlChapterProps {
  componentId: string;
  data: {
    /**
     * Runs before the screen closes. The view closes itself afterwards, so the caller doesn't have
     * to.
     */
    onChapterSelected(chapter: Chapter): void;
    /** The text of a button that confirms the choice. Without it, a tap on a chapter confirms it. */
    ctaText?: string;
    description?: string;
    /**
     * Sent as the `page` of the load event. Without it, that event isn't sent.
     */
    analyticsPage?: string;
  };
}

/**
 * "B" requests nothing and shows no list, while "Be" does both. Spaces count too, as the term
 * isn't trimmed.
 */
const MIN_TEXT_LENGTH = 2;

/** Finds a chapter of the community by its town. */
export function SelectVdlChapterView({componentId, data}: SelectVdlChapterProps) {
  const {ctaText, description, analyticsPage, onChapterSelected} = data;
  const {field, isSearching, endSearch} = useLargeSearchField();
  const [text, setText] = useState('');
  /**
   * The text that the member typed last. Choosing a chapter only changes `text`. So the results are still there if the
   * member wants another chapter.
   */
  const [term, setTerm] = useState('');
  // Only set when there is a `ctaText`. While it is undefined, the button is disabled.
  const [chapter, setChapter] = useState<Chapter>();
  const isSearched = term.length >= MIN_TEXT_LENGTH;
  // Depends on `term` and not on `text`, so writing the name of a chosen chapter into the field
  // starts no new search. A term that is too short gives an empty list without a request.
  const found = useLoaded(async () => (isSearched ? OpportunitiesController.getVDLChapters(term) : []), [term], {
    isSearch: true,
  });

  const {close} = useCloseScreen(componentId);
  useNavigationScreen(
    componentId,
    {},
    () => close?.(),
    button => {
      if (button === EVENT.VDL.SELECT_CHAPTER._CLOSE) close?.();
    },
  );
  useOnMount(() => {
    QNAnalyticsController.startScreen('Select Vdl Chapter View');
    // The start of the screen is reported above in either case, so this check has to come after
    // it.
    if (!analyticsPage) return;
    QNAnalyticsController.newTrackWithProperties('load', 'select_vdl_chapter', {page: analyticsPage});
  });

  // If `onChapterSelected` throws, the screen stays open, because the close comes second.
  const handOver = (chosen: Chapter) => {
    onChapterSelected(chosen);
    close?.();
  };
  const choose = (chosen: Chapter) => {
    if (!ctaText) return handOver(chosen);
    setChapter(chosen);
    // After typing "ber" and choosing "Berlin", `text` is "Berlin" and `term` is still "ber".
    setText(chosen.name);
    // The button only renders while `isSearching` is false, so the member has to leave the search
    // before confirming.
    endSearch();
  };

  // The box around the results keeps its place when the list is hidden, so the description and the
  // button stay at the bottom.
  return (
    <View style={styles.screen}>
      <LargeSearchField
        {...field}
        placeholder="Enter chapter city"
        value={text}
        onChangeText={typed => {
          setText(typed);
          setTerm(typed);
        }}
      />
      <View style={styles.results}>
        {isSearching && isSearched ? (
          <LoadedList
            {...found}
            failureText="Chapters could not be loaded"
            renderItem={({item}) => (
              <Pressable
                accessibilityRole="button"
                onPress={() => choose(item)}
                style={({pressed}) => [styles.row, pressed && styles.pressed]}
              >
                <PaperText numberOfLines={2} style={[Typography.body22, styles.name]}>
                  {item.name}
                </PaperText>
              </Pressable>
            )}
            empty={<EmptyState picture={nothingFound} text="No chapters match that search" />}
            style={styles.results}
          />
        ) : null}
      </View>
      {description ? <PaperText style={[Typography.caption12, styles.description]}>{description}</PaperText> : null}
      {ctaText && !isSearching ? (
        <QNActionButton
          size="large"
          text={ctaText}
          disabled={!chapter}
          onPress={() => chapter && handOver(chapter)}
          customContainerStyle={styles.button}
        />
      ) : null}
      <KeyboardSpacer />
    </View>
  );
}

/**
 * `results` styles both the box and the list in it, and both need it to fill the space. A row has
 * a minimum height and no fixed one, because a name on two lines takes 2 × 26 = 52, more than 50.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  results: {flex: 1},
  row: {justifyContent: 'center', minHeight: 50, paddingHorizontal: 14},
  pressed: {opacity: 0.6},
  name: {lineHeight: 26, color: Colors._QUILLNEST},
  description: {padding: 16, textAlign: 'center', color: Colors.GREY._TWO},
  button: {width: 'auto', marginHorizontal: 14, marginBottom: 10},
});
