/*
 * Draws one notification as a pressable row. The message, caption and icon are derived by textsOf,
 * while the time and the seen flag come straight from the record. That flag drives the look: an
 * unread row gets a tinted background, stronger text, a colored icon and a dot. The row keeps no
 * state of its own, and a press hands the whole record to pressNotification.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {textsOf} from '@/controllers/Notifications/NotificationItemTexts';
import type {NonRealmNotification} from '@/controllers/Notifications/notificationRecord';
import {pressNotification} from '@/controllers/Notifications/pressNotification';
import {timeAgo} from '@/core/date/timeAgo';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export function NotificationItem({notification}: {notification: NonRealmNotification}) {
  // The icon can be missing. Its column of 38 points is drawn anyway, so the texts of rows with
  // and without an icon line up.
  const {message, caption, icon} = textsOf(notification);
  // Without a creation date the row shows no time, because timeAgo is not called then.
  const {createdAt, isSeen} = notification;

  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => void pressNotification(notification)}
      style={({pressed}) => [styles.row, !isSeen && styles.unread, pressed && styles.pressed]}
    >
      <View style={styles.icon}>
        {icon ? <Icon name={icon} size={24} color={isSeen ? Colors.GREY._THREE : Colors._QUILLNEST} /> : null}
      </View>
      <View style={styles.content}>
        <PaperText style={[Typography.body16, styles.message, !isSeen && styles.unreadMessage]}>{message}</PaperText>
        <View style={styles.line}>
          <PaperText numberOfLines={1} style={[Typography.body14, styles.caption, !isSeen && styles.unreadCaption]}>
            {caption}
          </PaperText>
          <PaperText style={[Typography.caption12, styles.time, !isSeen && styles.unreadTime]}>
            {createdAt ? timeAgo(createdAt) : ''}
          </PaperText>
        </View>
      </View>
      {isSeen ? null : <View accessibilityLabel="Unread" role="img" style={styles.dot} />}
    </Pressable>
  );
}

/**
 * The dot lies outside the flow, so the message must leave room for it. The dot covers 14 to 22
 * points from the right edge, and the message ends at 14 + 18 = 32. Its middle is at 20 + 4 = 24,
 * the same as the middle of the first message line (14 + 20 / 2). Change these numbers together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    paddingVertical: 14,
    paddingHorizontal: 14,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
  unread: {backgroundColor: Colors.BLUE._THREE_OPACITY_05},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  icon: {width: 38},
  content: {flex: 1, gap: 6},
  message: {lineHeight: 20, marginRight: 18, color: Colors.GREY._TWO},
  unreadMessage: {fontWeight: '500', color: Colors.BLACK._TWO},
  line: {flexDirection: 'row', alignItems: 'center', gap: 12},
  caption: {flex: 1, color: Colors.GREY._NINE},
  unreadCaption: {color: Colors.BLACK._TWO},
  time: {color: Colors.GREY._NINE},
  unreadTime: {color: Colors.BLUE._THREE},
  dot: {
    position: 'absolute',
    top: 20,
    right: 14,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: Colors.BLUE._THREE,
  },
});
