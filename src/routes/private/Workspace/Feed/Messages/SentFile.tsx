/*
 * Draws a card with an optional icon, the title and a chevron for a file sent with an email.
 * Pressing it calls `openWorkspaceFileLink`, which reports the tap if there is a type and then
 * opens the file.
 */
import {Pressable, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {FileKindIcons} from '@/constants/FileKindIcons';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {openWorkspaceFileLink} from '../openWorkspaceFileLink';

/** The classic file that was sent in an email. */
export function SentFile({feedItem}: {feedItem: NonRealmFeedItem}) {
  const {workspaceFileId = '', workspaceFileType = '', workspaceFileTitle} = feedItem;
  // A type without an entry in the table gets no icon, and the title moves to the left edge.
  const icon = FileKindIcons[workspaceFileType];
  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => openWorkspaceFileLink(workspaceFileId, workspaceFileType)}
      style={({pressed}) => [styles.card, pressed && styles.pressed]}
    >
      {icon ? <Icon name={icon} color={Colors.GREY._TWO} /> : null}
      <PaperText numberOfLines={2} style={styles.title}>
        {workspaceFileTitle}
      </PaperText>
      <Icon name="chevron-right-16" />
    </Pressable>
  );
}

/**
 * With padding of 10, one line of title needs 38 points, so `minHeight` raises the card to 44; two
 * lines need 56. The title's `flex` keeps the chevron at the right edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 44,
    marginTop: 10,
    padding: 10,
    borderRadius: 6,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: `0 2px 4px ${Colors.BLUE._ELEVEN_OPACITY_06}`,
  },
  pressed: {backgroundColor: Colors.WHITE._THREE},
  title: {flex: 1, fontSize: 15, lineHeight: 18, fontWeight: '500'},
});
