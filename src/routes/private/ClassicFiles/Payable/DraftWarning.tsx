/*
 * Tells the member that they are editing a draft of a file that was already sent, and lets them
 * close that message. The file decides whether the warning applies, and local state remembers the
 * version for which it was closed. The state is lost on unmount, so a newly opened screen shows
 * the warning again.
 */
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

/** After the member has closed the warning, it stays hidden for this version. */
export function DraftWarning({file}: {file: NonRealmWorkspaceFile}) {
  // Holds a version number instead of a flag. If the member closes the warning at version 2 and
  // the file moves on to version 3, `2 === 3` is false and the warning returns.
  const [closedFor, setClosedFor] = useState<number>();
  if (!file.isFileAlreadySentAndInDraft() || closedFor === file.fileVersion) return null;
  return (
    <View style={styles.box}>
      <PaperText style={[Typography.body14, styles.text]}>
        {`You are now editing a sent ${file.type}. this version is a draft and the edits you make won’t be seen by clients or other project participants until the proposal is sent. Your edits will be auto-saved to this new draft.`}
      </PaperText>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={() => setClosedFor(file.fileVersion)}
        style={({pressed}) => [styles.close, pressed && styles.pressed]}
      >
        <Icon name="close" color={Colors.GREY._TWO} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    minHeight: 128,
    paddingVertical: 14,
    paddingLeft: 14,
    borderLeftWidth: 4,
    borderLeftColor: Colors.BLUE._THREE,
    backgroundColor: Colors.WHITE._ONE,
  },
  text: {flex: 1},
  close: {width: 44, height: 44, marginTop: -8, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
});
