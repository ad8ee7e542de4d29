/*
 * Holds sample action sheets and the buttons that open them. A button passes a screen name to the
 * presenter. The name must have been registered before, which loadGallery does from the same
 * record, and the screen then receives the id of its overlay. The sheets close themselves through
 * a ref or a hook, and that id is what removes the overlay.
 */
import {useRef, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {ActionSheetPresenter} from '@/navigation/ActionSheetPresenter';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import type {PrivateRoutes} from '@/navigation/RouteNames';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import type {PagerHandle} from '@/src/app/Components/pages/Pager';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {ConfirmDeclineActionSheet} from '@/src/app/Components/sheets/ConfirmDeclineActionSheet';
import {PagerActionSheet} from '@/src/app/Components/sheets/PagerActionSheet';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {useActionsUltraActionSheet} from '@/src/app/Components/sheets/useActionsUltraActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PagesHeader} from '@/src/app/Components/texts/PagesHeader';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {Row, Section} from './Section';

/**
 * The navigation layer supplies this id. Each sheet needs it to dismiss its own overlay and no
 * other.
 */
interface SheetScreen {
  componentId: string;
}

/**
 * Tries a list that is taller than its sheet: 40 rows of height 50 make 2000, against a height of
 * 500 and an initial height of 300. The long title tries a header of more than one line.
 */
function ListSheet({componentId}: SheetScreen) {
  const {actionSheetRef} = useUltraActionSheet();
  return (
    <PagesActionSheet
      actionSheetRef={actionSheetRef}
      onClose={() => NavigationAdapter.dismissOverlay(componentId)}
      title="Pages of a very long file name that takes two lines"
      height={500}
      initialHeight={300}
      fullScreenAllowed
      flatListProps={{
        data: Array.from({length: 40}, (_, index) => `Page ${index + 1}`),
        renderItem: ({item}) => (
          <Pressable accessibilityRole="button" onPress={actionSheetRef.current?.close} style={styles.item}>
            <PaperText style={Typography.body18}>{item}</PaperText>
          </Pressable>
        ),
      }}
    />
  );
}

/**
 * Tries a sheet whose content changes height while it is open. Its hook takes the component id, so
 * unlike ListSheet it passes no onClose of its own.
 */
function FormSheet({componentId}: SheetScreen) {
  const {wrapperProps, providerProps} = useActionsUltraActionSheet({componentId, data: undefined});
  // The extra line appears from the sixth character on: "Barns" has five and leaves the sheet as
  // it is, "Barn 2" has six and makes it grow.
  const [name, setName] = useState('');
  return (
    <ActionsUltraActionSheet {...wrapperProps} HeaderComponent={<PagesHeader>Rename</PagesHeader>}>
      <View style={styles.form}>
        <PresetTextInput label="Name" value={name} onChangeText={setName} />
        {name.length > 5 ? <PaperText>This name is long, so the sheet grows by a line.</PaperText> : null}
        <QNActionButton size="large" text="Save" onPress={providerProps.close} />
      </View>
    </ActionsUltraActionSheet>
  );
}

/**
 * Both answers end in close(), which acts on the sheet, while removing the overlay is left to
 * onClose. An answer that dismissed the overlay directly would bypass the sheet's own closing.
 */
function QuestionSheet({componentId}: SheetScreen) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const answers = useRef(0);
  return (
    <ConfirmDeclineActionSheet
      actionSheetRef={actionSheetRef}
      onClose={() => NavigationAdapter.dismissOverlay(componentId)}
      title="Take a peek at the link!"
      text="It leads to a page outside Quillnest."
      confirmButtonText="FOLLOW LINK"
      declineButtonText="STAY HERE"
      onDone={() => {
        answers.current += 1;
        close();
      }}
      onDecline={close}
    />
  );
}

/**
 * Tries a sheet with two steps of different height, where the buttons inside a step turn the
 * pages.
 */
function StepsSheet({componentId}: SheetScreen) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // The steps are created before the pager is mounted, so they reach it through this ref at the
  // time of a press. Page indexes start at 0, so index 1 is the second step.
  const pager = useRef<PagerHandle>(null);
  // The initializer runs once, so the step functions keep their identity across renders. Rebuilt
  // each time, they would count as new component types wherever they are rendered as components,
  // and React would remount them and drop the text typed as the reason. The steps also keep the
  // close function of the first render.
  const [steps] = useState(() => [
    () => (
      <View style={styles.form}>
        <PaperText>A short first step.</PaperText>
        <QNActionButton size="large" text="Go on" onPress={() => pager.current?.goToPageIndex(1)} />
      </View>
    ),
    () => (
      <View style={styles.form}>
        <PresetTextInput label="Reason" multiline numberOfLines={6} />
        <QNActionButton size="large" text="Done" onPress={close} />
        <QNActionButton size="large" theme="secondary" text="Go back" onPress={() => pager.current?.goBack()} />
      </View>
    ),
  ]);
  return (
    <PagerActionSheet
      ref={pager}
      actionSheetRef={actionSheetRef}
      onClose={() => NavigationAdapter.dismissOverlay(componentId)}
      tabs={steps}
      HeaderComponent={<PagesHeader>Two steps</PagesHeader>}
    />
  );
}

/**
 * Repeats one sentence 40 times to get a text longer than the screen, which tries the height limit
 * and the scrolling.
 */
function LongSheet({componentId}: SheetScreen) {
  const {wrapperProps} = useActionsUltraActionSheet({componentId, data: undefined});
  return (
    <ActionsUltraActionSheet {...wrapperProps} HeaderComponent={<PagesHeader>Terms</PagesHeader>}>
      <PaperText style={[Typography.body18, styles.form]}>
        {'A sheet that is longer than the screen leaves some of it free, and scrolls. '.repeat(40)}
      </PaperText>
    </ActionsUltraActionSheet>
  );
}

/** The gallery's sheets aren't in the app's list of routes. This route also opens without data. */
type OwnSheet = typeof PrivateRoutes.NotAvailableActionSheet;

/**
 * The keys are both the names under which loadGallery registers the screens and the names that the
 * buttons open. A sheet added here is therefore registered and gets its button without another
 * change.
 */
export const gallerySheets = {
  'gallery/list': ListSheet,
  'gallery/form': FormSheet,
  'gallery/question': QuestionSheet,
  'gallery/steps': StepsSheet,
  'gallery/long': LongSheet,
};

/**
 * The prefix is cut off for the label only, so "gallery/list" reads "list" but opens under its
 * full name. The cast is needed because Object.keys returns plain strings, while the presenter
 * expects a known route.
 */
export const Sheets = () => (
  <Section name="Sheets">
    <Row>
      {Object.keys(gallerySheets).map(screen => (
        <QNActionButton
          key={screen}
          theme="secondary"
          text={screen.replace('gallery/', '')}
          onPress={() => void ActionSheetPresenter.showActionSheetOverlay({screen: screen as OwnSheet})}
        />
      ))}
    </Row>
  </Section>
);

/**
 * The form style is shared by the form, the steps and the long text, so a change to it shows in
 * three sheets.
 */
const styles = StyleSheet.create({
  item: {height: 50, paddingHorizontal: 14, justifyContent: 'center'},
  form: {paddingHorizontal: 14, paddingBottom: 24, gap: 8},
});
