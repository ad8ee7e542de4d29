/*
 * Lays out the email composer: header fields, editor, upload progress and toolbar. One composer
 * object from the hook is shared by these parts. The header renders at once, while the rest waits
 * for the first frame.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {emailCss} from '@/core/emailCss';
import {useAfterFirstFrame} from '@/platform/useAfterFirstFrame';
import {KeyboardSpacer} from '@/src/app/Components/screens/KeyboardSpacer';
import {lazyComponent} from '@/src/app/Components/screens/lazyComponent';
import {ComposerToolbar} from './ComposerToolbar';
import {HeaderFields} from './HeaderFields';
import {UploadingImages} from './UploadingImages';
import {type ComposerProps, useComposerScreenViewController} from './useComposerScreenViewController';

/**
 * The import sits inside a function, so the editor's module is loaded on demand and not together
 * with this one.
 */
const RichTextEditor = lazyComponent(() =>
  import('@/platform/richTextEditor/RichTextEditor').then(module => module.default),
);

/**
 * The editor's key is text.timesLost. When that number changes, React discards the editor and
 * mounts a new one, which is how it comes back after its render process is gone.
 */
export const ComposerScreen = observer(function ComposerScreen(props: ComposerProps) {
  const composer = useComposerScreenViewController(props);
  const {text, files, placeholder} = composer;
  // The progress view exists only while this is set. Its key is the task ID, so a new upload
  // starts with a fresh view.
  const {tempUploading} = files;
  /** The editor is only rendered after the first frame, so that the screen opens faster. */
  const isComplete = useAfterFirstFrame();

  return (
    <View style={styles.screen}>
      <HeaderFields composer={composer} />
      {isComplete ? (
        <>
          <View style={styles.email}>
            <RichTextEditor
              key={text.timesLost}
              {...text.pageProps}
              css={emailCss}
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
  email: {flex: 1},
});
