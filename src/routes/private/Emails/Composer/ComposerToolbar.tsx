/*
 * Renders the composer's toolbar, which switches between two sets of buttons. With styling on it
 * shows the text formats; otherwise it shows signature, undo and options. The styles toggle, the
 * link button and the attachment buttons on the right stay in both modes. The state comes from the
 * composer's text object, and taps are mostly tracked before they are passed on to it.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import type {ComposerData} from '@/controllers/Emails/ComposerData';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {UserController} from '@/model/controllers/UserController';
import {keepsFocus} from '@/platform/richTextEditor/keepsFocus';
import type {TextFormat} from '@/platform/richTextEditor/types';
import list from '@/src/assets/editorIcons/bulleted-list.svg';
import clear from '@/src/assets/editorIcons/clear-formatting.svg';
import underline from '@/src/assets/editorIcons/underline.svg';
import {FixedRightWithExtraButtons} from './FixedRightWithExtraButtons';
import type {Composer} from './HeaderFields';
import {RawAction} from './RawAction';

interface ComposerToolbarProps {
  composer: Composer;
  componentId: string;
  data: ComposerData;
}

/**
 * Every tracked tap names an action and a type, so "styling" covers the formats, the link and
 * undo, told apart by the type.
 */
const track = (action: string, type: string) =>
  QNAnalyticsController.newTrackWithProperties(ANALYTICS_EVENT_NAMES._TAPPED, action, {Type: type});

/**
 * "as const" keeps each format as a literal type, so that it can be passed as a TextFormat. The
 * order here is the order on screen. Icons are either a name, as for bold, or an imported SVG.
 */
const FORMATS = [
  {format: 'bold', label: 'Bold', icon: 'bold'},
  {format: 'underline', label: 'Underline', icon: underline},
  {format: 'list', label: 'Bulleted list', icon: list},
  {format: 'clear', label: 'Clear formatting', icon: clear},
] as const;

export const ComposerToolbar = observer(function ComposerToolbar({composer, componentId, data}: ComposerToolbarProps) {
  const {text, attachments, onPressLink, showOptions, onMagicDraftButtonPressed} = composer;
  // Read during render so that the observer follows them: the buttons change when the focus moves
  // or the formats at the cursor differ.
  const {stylingOn, isContentFocused, isSigSelected, formats} = text;

  // Returns a handler for the given format and does nothing by itself, so it can be called while
  // the buttons are rendered.
  const format = (name: TextFormat) => () => {
    track('styling', name);
    text.format(name);
  };
  // Built outside the returned tree but placed before the mode switch, so it keeps its position
  // when styling is toggled.
  const link = (
    <RawAction
      label="Insert link"
      icon="link"
      enabled={isContentFocused}
      onPress={() => {
        track('styling', 'link');
        onPressLink();
      }}
    />
  );

  // Several buttons are enabled only while isContentFocused is true, so a tap on the bar must not
  // cost the editor its focus. The keepsFocus ref is attached to the whole bar and so covers each
  // button in it.
  return (
    <View ref={keepsFocus} style={[styles.bar, stylingOn && styles.styling]}>
      <RawAction
        label="Text styles"
        icon="styling"
        selected={stylingOn}
        color={stylingOn ? Colors.BLUE._THREE : undefined}
        isPlain
        enabled={isContentFocused}
        onPress={text.alternateStyling}
      />
      {link}
      {stylingOn ? (
        FORMATS.map(({format: name, label, icon}) => (
          <RawAction
            key={name}
            label={label}
            icon={icon}
            selected={formats.includes(name)}
            enabled={isContentFocused}
            onPress={format(name)}
          />
        ))
      ) : (
        <>
          {UserController.getConnectedUserEnt()?.hasSignature() ? (
            <RawAction
              label="Signature"
              icon="signature"
              selected={isSigSelected}
              onPress={() => {
                // The button is there only if the connected user has a signature. Unlike undo, it
                // isn't tied to the focus, so the signature can be toggled while the cursor is in
                // a header field.
                track('signature', 'signature');
                void text.toggleSignature();
              }}
            />
          ) : null}
          <RawAction
            label="Undo"
            icon="undo"
            enabled={isContentFocused}
            onPress={() => {
              // Undo returns a result that nobody waits for, hence the void.
              track('styling', 'undo');
              void text.undo();
            }}
          />
          <RawAction label="Email options" icon="dots" onPress={showOptions} />
        </>
      )}
      <View style={styles.right}>
        <FixedRightWithExtraButtons
          attachments={attachments}
          componentId={componentId}
          data={data}
          blur={text.blurContentEditor}
          onMagicDraftButtonPressed={onMagicDraftButtonPressed}
        />
      </View>
    </View>
  );
});

/**
 * The automatic left margin takes up the free width and pushes the attachment buttons to the right
 * edge. On narrow screens the bar wraps instead of cutting buttons off.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    paddingHorizontal: 9,
    paddingVertical: 4,
    marginBottom: SCREEN._IS_IPHONE_X ? 34 : 0,
    borderTopWidth: 1,
    borderTopColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
  styling: {backgroundColor: Colors.GREY._FIVE},
  right: {flexDirection: 'row', marginLeft: 'auto'},
});
