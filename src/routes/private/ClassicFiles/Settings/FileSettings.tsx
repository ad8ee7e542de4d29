/*
 * Lays out the form for a file's name and, for kinds with `coversBar`, for the pictures and names
 * in its header. The state and actions live in `useFileSettings`, and this component only connects
 * them to rows. Typed text goes through `field` into `edited` and from there into the preview at
 * the top, so the header changes while the member types. Nothing typed is sent until SAVE is
 * pressed.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {KEYBOARD_ON_DRAG} from '@/platform/keyboard';
import {createScrollOffset, LeadingScrollView} from '@/platform/scrollOffset';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {SettingRowWithToggle} from '@/src/app/Components/fields/SettingRowWithToggle';
import {FillIntoDarkView} from '@/src/app/Components/screens/FillIntoDarkView';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {QNFileForegroundView} from '../QNFileForegroundView';
import {TapRow} from '../TapRow';
import {TextRow} from '../TextRow';
import {useFileSettings} from './useFileSettings';

/**
 * The dark view uses half of this height, 130 of 260, so the two change together.
 */
const COVER_HEIGHT = 260;

interface FileSettingsProps {
  componentId: string;
  data: {getFile(): NonRealmWorkspaceFile};
}

export const FileSettings = observer(function FileSettings({componentId, data: {getFile}}: FileSettingsProps) {
  const file = getFile();
  const settings = useFileSettings(componentId, file);
  // `field` returns the value and the change callback together, to be spread into a `TextRow`.
  // `notes` is undefined when comments can't be set for this file, and the toggle is then left
  // out.
  const {kind, field, edited, notes} = settings;
  // The function itself is passed, not its result, so React calls it only for the initial state.
  // The scroll view and the dark view must share this one object across renders, because one is
  // given the offset that the other follows.
  const [scrollY] = useState(createScrollOffset);

  // The preview gets `edited`, not the stored texts, so an untouched field is undefined there and
  // the header falls back to the file's own value. `changeLogo` may be undefined, which removes
  // the logo row and makes the logo in the preview untappable. The persisted taps let a row or
  // toggle react while the keyboard is open. SAVE stands outside the scroll view, so it stays in
  // place during scrolling, and it's disabled while a save is running.
  return (
    <View style={styles.screen}>
      <LeadingScrollView
        offset={scrollY}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode={KEYBOARD_ON_DRAG}
        contentContainerStyle={styles.content}
      >
        {kind.coversBar ? (
          <QNFileForegroundView
            height={COVER_HEIGHT}
            file={file}
            title={edited.header_title}
            subtitle={edited.header_subtitle}
            onPress={settings.changeCover}
            onCompanyPress={settings.changeLogo}
          />
        ) : null}
        <SettingsGroupTitle text={`${kind.title.toUpperCase()} NAME`} />
        <TextRow accessibilityLabel={`${kind.title} name`} {...field('file_title')} />
        {notes ? (
          <SettingRowWithToggle
            title="Client can submit questions or comments"
            body="Reduce the back and forth emails by allowing clients to comment or submit questions."
            {...notes}
          />
        ) : null}
        {kind.coversBar ? (
          <>
            <SettingsGroupTitle text="IMAGES" />
            <TapRow text="Change cover image" onPress={settings.changeCover} />
            {settings.changeLogo ? <TapRow text="Change logo" onPress={settings.changeLogo} /> : null}
            <SettingsGroupTitle text="FULL NAME" />
            <TextRow accessibilityLabel="Full name" {...field('header_subtitle')} />
            <SettingsGroupTitle text="COMPANY NAME" />
            <TextRow accessibilityLabel="Company name" {...field('header_title')} />
          </>
        ) : null}
      </LeadingScrollView>
      {kind.coversBar ? <FillIntoDarkView scrollY={scrollY} height={COVER_HEIGHT / 2} /> : null}
      <View style={styles.button}>
        <QNActionButton
          text="SAVE"
          size="large"
          isBusy={settings.isSaving}
          disabled={settings.isSaving || !settings.isValid}
          onPress={settings.save}
        />
      </View>
      <KeyboardSpacer />
    </View>
  );
});

/**
 * The content needs no extra room for the button, as SAVE takes up its own space below the scroll
 * view.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  content: {paddingBottom: 24},
  button: {paddingHorizontal: 14, paddingVertical: 12},
});
