/*
 * Lays out the composer: header fields on top, then the letter, the running upload, the toolbar
 * and the space for the keyboard. The view controller holds the state and the handlers, and this
 * component passes them down. The header is drawn in the first frame and the rest follows after
 * it, so the heavier editor does not hold up the subject field.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {letterCss} from '@/core/letterCss';
import {useAfterFirstFrame} from '@/platform/useAfterFirstFrame';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {loadedLater} from '@/src/app/Components/screens/loadedLater';
import {ComposerToolbar} from './ComposerToolbar';
import {HeaderFields} from './HeaderFields';
import {UploadingImages} from './UploadingImages';
import {type ComposerProps, useComposerScreenViewController} from './useComposerScreenViewController';

/**
 * The dynamic import keeps the editor's module out of this screen's static imports.
 */
const LetterEditor = loadedLater(() => import('@/platform/letterEditor/LetterEditor').then(module => module.default));

/** Writes an e-mail to the people of a project. */
export const ComposerScreen = observer(function ComposerScreen(props: ComposerProps) {
  const composer = useComposerScreenViewController(props);
  // The editor takes text.timesLost as its key, so a new number mounts a fresh editor after its
  // web process is gone.
  const {text, files, placeholder} = composer;
  // Undefined or null while nothing uploads. The task id is the key of the upload row, so another
  // upload starts with fresh state.
  const {tempUploading} = files;
  /** The caret stands in the subject, which need not wait for what lies below it. */
  const isComplete = useAfterFirstFrame();

  return (
    <View style={styles.screen}>
      <HeaderFields composer={composer} />
      {isComplete ? (
        <>
          <View style={styles.letter}>
            <LetterEditor
              key={text.timesLost}
              {...text.pageProps}
              css={letterCss}
              placeholder={placeholder}
              label="Message"
              dom={{onRenderProcessGone: text.onPageLost}}
            />
          </View>
          {tempUploading ? (
            <UploadingImages key={tempUploading.uploadTaskID} {...tempUploading} onRetryPress={files.retryUpload} />
          ) : null}
          <ComposerToolbar composer={composer} componentId={props.componentId} data={props.data} />
          <KeyboardSpacer />
        </>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  letter: {flex: 1},
});
