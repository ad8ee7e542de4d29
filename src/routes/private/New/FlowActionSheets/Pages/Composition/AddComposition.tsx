/*
 * Shows the layout types as a horizontal row of cards and sends each pressed type straight to the
 * web page. The choices are kept as a list whose last entry is the highlighted one, so a server
 * error can step back to the choice before it. Done does not send the type again: it tells the
 * parent to move on and then closes the sheet.
 */
import {useState} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {FlowBuilderCommands} from '@/bridge/FlowBuilderCommands';
import {injectJavaScript} from '@/bridge/WebViewController';
import {EVENT} from '@/constants/AppConstants/EVENT';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {Icon} from '@/src/app/Components/images/Icon';
import {useAppEvent} from '@/src/app/Components/screens/useAppEvent';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PagesHeader} from '@/src/app/Components/texts/PagesHeader';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {TopButton} from '../../Controls/TopButton';
import {FlowActionSheet} from '../../FlowActionSheet';
import {trackAction} from '../../track';

/**
 * Shortens the test IDs in the table below, where each layout carries its own.
 */
const ids = TestIds.FLOW.BUILDER.COMPOSITION_TYPE;

/** The types of layouts. A new layout has the first type until the member chooses another one. */
const layouts = [
  {type: 'IconAndText', title: 'Icon & text', icon: 'layout-icon-and-text', testID: ids._ICON_AND_TEXT},
  {type: 'Splash', title: 'Splash', icon: 'layout-splash', testID: ids._SPLASH},
  {type: 'ImageAndText', title: 'Image & text', icon: 'layout-image-and-text', testID: ids._IMAGE_AND_TEXT},
  {type: 'ImageGrid', title: 'Image grid', icon: 'layout-image-grid', testID: ids._IMAGE_GRID},
  {
    type: 'ImageAndTextGrid',
    title: 'Images & text grid',
    icon: 'layout-image-and-text-grid',
    testID: ids._IMAGE_AND_TEXT_GRID,
  },
  {type: 'TitleAndText', title: 'Title & text', icon: 'layout-title-and-text', testID: ids._TITLE_AND_TEXT},
  {type: 'TwoColumnText', title: '2 column text', icon: 'layout-two-column-text', testID: ids._TWO_COLUMN_TEXT},
  {type: 'TwoImages', title: '2 images', icon: 'layout-two-images', testID: ids._TWO_IMAGES},
  {
    type: 'LeftImageAndText',
    title: 'Left image & text',
    icon: 'layout-left-image-and-text',
    testID: ids._LEFT_IMAGE_AND_TEXT,
  },
  {type: 'ImagesAndText', title: 'Images & text', icon: 'layout-images-and-text', testID: ids._IMAGES_AND_TEXT},
  {
    type: 'TextAndVideo',
    title: 'Text & video',
    icon: 'layout-video-and-text',
    testID: ids._TEXT_AND_VIDEO,
    isOffered: false,
  },
  {
    type: 'ImageAndQuestions',
    title: 'Image & questions',
    icon: 'layout-image-and-questions',
    testID: ids._IMAGE_AND_QUESTIONS,
    isOffered: false,
  },
  {
    type: 'VideoAndText',
    title: 'Video & text',
    icon: 'layout-video-and-text',
    testID: ids._VIDEO_AND_TEXT,
    isOffered: false,
  },
  {
    type: 'TextAndQuestions',
    title: 'Text & questions',
    icon: 'layout-text-and-questions',
    testID: ids._TEXT_AND_QUESTIONS,
    isOffered: false,
  },
];
/**
 * Entries without `isOffered` pass because undefined is not false, so ten of the fourteen layouts
 * remain, in table order. That order matters: the first remaining entry, `IconAndText`, is the one
 * highlighted at the start.
 */
const offered = layouts.filter(({isOffered}) => isOffered !== false);

/**
 * `onDone` asks for the next step, while `onClose` belongs to the closing of the sheet.
 */
interface AddCompositionProps {
  /** Called when the member has chosen a type. The sheet closes afterwards. */
  onDone(): void;
  /**
   * Handed to the sheet as its closing callback; the Done button does not call it directly.
   */
  onClose(): void;
}

/** The web page shows each choice at once. */
export function AddComposition({onDone, onClose}: AddCompositionProps) {
  // `close` acts on the sheet behind `actionSheetRef`, so the same ref has to be passed to the
  // sheet below.
  const {actionSheetRef, close} = useUltraActionSheet();
  // A history of choices, oldest first, and not just the current one. After pressing Splash it is
  // `['IconAndText', 'Splash']`; a server error cuts it back to `['IconAndText']`. The first entry
  // is a starting value for the highlight and is not sent to the web page from here.
  const [chosen, setChosen] = useState([offered[0].type]);
  // Has a value at all times: the list starts with one entry, and the error handler leaves a list
  // of one as it is.
  const selectedLayoutType = chosen.at(-1);
  // The web page has rejected the last choice, so the file still has the previous one.
  useAppEvent(EVENT.FLOW._SERVER_ERROR, () => setChosen(all => (all.length > 1 ? all.slice(0, -1) : all)));

  // The highlight moves at once, without waiting for the web page to confirm the type.
  const onPressItem = (type: string) => {
    trackAction('update composition block', {type: 'composition'});
    // Adds the type even if it is already the last one, so that each command sent has its own
    // entry to take back. With Splash pressed twice, one rejection removes one entry and Splash
    // stays highlighted. The updater form keeps quick presses from overwriting each other.
    setChosen(all => [...all, type]);
    injectJavaScript(FlowBuilderCommands.updateComposition(type));
  };
  // The order counts: the parent names the next sheet in `onDone` before this one starts to close.
  // In the composition group, that is the sheet with the layout's settings.
  const onPressDone = () => {
    onDone();
    close();
  };

  return (
    <FlowActionSheet
      actionSheetRef={actionSheetRef}
      accessibilityLabel="Select layout"
      HeaderComponent={
        <PagesHeader rightButtons={<TopButton onPress={onPressDone}>DONE</TopButton>}>Select layout</PagesHeader>
      }
      containerStyle={styles.body}
      onClose={onClose}
    >
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
        {offered.map(({type, title, icon, testID}) => (
          <Pressable
            key={type}
            accessibilityRole="button"
            {...selectedState(type === selectedLayoutType)}
            onPress={() => onPressItem(type)}
            style={styles.item}
            testID={testID}
          >
            <View style={[styles.card, type === selectedLayoutType && styles.selected]}>
              <Icon name={icon} size={100} height={67.5} color={Colors.BLUE._THREE} />
            </View>
            <PaperText style={[Typography.body14, styles.title]}>{title}</PaperText>
          </Pressable>
        ))}
      </ScrollView>
    </FlowActionSheet>
  );
}

/**
 * Each card has a border of width 2 that is transparent until selected. Selecting a card only
 * changes the border's colour, so its size stays the same and the row does not shift.
 */
const styles = StyleSheet.create({
  body: {paddingHorizontal: 0},
  cards: {gap: 8, paddingHorizontal: 10, paddingBottom: 24},
  item: {alignItems: 'center', gap: 6},
  card: {
    padding: 6,
    borderWidth: 2,
    borderColor: 'transparent',
    borderRadius: 8,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 2px 6px rgba(0, 18, 71, 0.12)',
  },
  selected: {borderColor: Colors.BLUE._THREE},
  title: {textAlign: 'center'},
});
