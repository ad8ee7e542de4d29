/*
 * Shows a file's title in the top bar, with its status below, and keeps both current. The first
 * values come from the data prop. After that, events on the bus carry changes, which are merged
 * into the state.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {WORKSPACE_FILES_VIEW} from '@/constants/AppConstants/WORKSPACE_FILES_VIEW';
import {AppEventBus} from '@/core/AppEventBus';
import {FileStatusAndExpirationView} from '@/src/app/Components/domain/FileStatusAndExpirationView';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/**
 * Also the shape of the update events, which may carry any part of it.
 */
export interface FileFacts {
  fileTitle: string;
  fileStatus?: string;
  /** Whether the file is cancelled or expired. */
  fileCanceled?: boolean;
  fileVersion?: number;
  isDraft?: boolean;
  isMoreThenOneVersion?: boolean;
}

/**
 * The props that the view is opened with. They name the title and the cancelled flag differently
 * from FileFacts, so the two are renamed when the state is created.
 */
type FileTitleData = Omit<FileFacts, 'fileTitle' | 'fileCanceled'> & {
  fileName: string;
  isCanceled?: boolean;
  titleColor?: string;
};

export function FileTitleView({data: {fileName, isCanceled, titleColor, ...others}}: {data: FileTitleData}) {
  // useState takes this only at the first render, so later changes to these props have no effect.
  // titleColor stays outside the state and does follow its prop.
  const [file, setFile] = useState<FileFacts>({...others, fileTitle: fileName, fileCanceled: isCanceled});

  useOnMount(() => {
    // Merging keeps what an event leaves out: {fileVersion: 3} changes the version and nothing
    // else. A key that is present with the value undefined does overwrite the held one, and for
    // fileStatus that hides the status row.
    const subscription = AppEventBus.instance.addListener(
      WORKSPACE_FILES_VIEW._TITLE_UPDATED,
      (changes: Partial<FileFacts>) => setFile(held => ({...held, ...changes})),
    );
    return () => subscription.remove();
  });

  return (
    <View style={styles.bar}>
      <PaperText
        accessibilityRole="header"
        numberOfLines={1}
        style={[Typography.title16, styles.title, titleColor ? {color: titleColor} : undefined]}
      >
        {file.fileTitle}
      </PaperText>
      {file.fileStatus ? (
        <FileStatusAndExpirationView
          fileState={file.fileStatus}
          fileVersion={file.fileVersion}
          isDraft={file.isDraft}
          isMoreThenOneVersion={file.isMoreThenOneVersion}
          isExpired={file.fileCanceled}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {flex: 1, justifyContent: 'center', gap: 2},
  title: {fontWeight: '500'},
});
