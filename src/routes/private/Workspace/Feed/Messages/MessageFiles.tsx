/*
 * Draws one card for each file attached to a message, with a picture area on top and a row with
 * the name and a chevron below it. A press reports the tap to analytics and then opens the file
 * through `openAttachment`.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {NonRealmFileAttachment} from '@/model/entities/NonRealmFileAttachment';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {LibraryFileIcon} from '../../Files/LibraryFileIcon';
import {openAttachment} from '../../Files/openAttachment';
import {trackAttachmentTap} from '../trackAttachmentTap';

/**
 * Without `files` nothing is rendered. A file that has no `fileType` loses the picture area but
 * keeps its row, so it can still be opened.
 */
export const MessageFiles = ({files}: {files?: NonRealmFileAttachment[]}) =>
  files?.map(file => (
    <Pressable
      key={file.id}
      accessibilityRole="button"
      onPress={() => {
        // Reported as "library" whatever the file's own type is.
        trackAttachmentTap('library');
        openAttachment(file);
      }}
      style={({pressed}) => [styles.card, pressed && styles.pressed]}
    >
      {file.fileType ? (
        <View style={styles.picture}>
          <LibraryFileIcon file={file} />
        </View>
      ) : null}
      <View style={styles.row}>
        <PaperText numberOfLines={2} style={styles.name}>
          {file.name}
        </PaperText>
        <Icon name="chevron-right-16" />
      </View>
    </Pressable>
  ));

/**
 * A name of one line needs 42 points (18 and twice 12 of padding), so `minHeight` lifts the row to
 * 44; two lines make it 60.
 */
const styles = StyleSheet.create({
  card: {marginTop: 10, borderRadius: 6, backgroundColor: Colors.WHITE._ONE},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  picture: {
    height: 112,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: Colors.GREY._ONE,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 14,
    minHeight: 44,
    padding: 12,
  },
  name: {flex: 1, fontSize: 15, lineHeight: 18, fontWeight: '500'},
});
