/*
 * Shows who sent a feed item, as a round picture beside the message. A user's picture can be
 * pressed and passes that user to `onPress`, while a generated item shows the Quillnest mark,
 * which can't be pressed.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {COMPONENTS} from '@/constants/AppConstants/COMPONENTS';
import {Colors} from '@/constants/Colors';
import type {NonRealmFeedItem} from '@/model/entities/NonRealmFeedItem';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {NonRealmUserManager} from '@/model/entities/NonRealmUserManager';
import {SvgImage} from '@/platform/svg';
import {UserImage} from '@/src/app/Components/images/UserImage';
import mark from '@/src/assets/illustrations/mark.svg';

interface SenderImageProps {
  feedItem: NonRealmFeedItem;
  onPress(user: NonRealmUser): void;
}

/**
 * Both kinds of picture use this size, so messages line up whichever is shown.
 */
const {_ICON_SIZE} = COMPONENTS.PROJECT.FEED.FEED_LIST;

export const SenderImage = observer(function SenderImage({feedItem, onPress}: SenderImageProps) {
  const sender = NonRealmUserManager.instance.getById(feedItem.senderId);
  // Comes before the check for generated items, so those also show nothing while their sender
  // can't be found.
  if (!sender) return null;
  if (feedItem.isQNGenerated()) {
    return (
      <View style={styles.service}>
        <SvgImage source={mark} width={24} accessibilityLabel="Quillnest" />
      </View>
    );
  }
  return (
    <UserImage
      user={sender}
      isInitials
      displayWidth={_ICON_SIZE}
      containerStyle={styles.touchArea}
      accessibilityLabel={sender.name}
      onPress={() => onPress(sender)}
    />
  );
});

/**
 * The padding of 3 with a margin of -3 widens the touch area without moving the picture. Half the
 * size as radius makes the service's background a circle.
 */
const styles = StyleSheet.create({
  touchArea: {alignSelf: 'flex-start', margin: -3, padding: 3},
  service: {
    width: _ICON_SIZE,
    height: _ICON_SIZE,
    borderRadius: _ICON_SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.GREY._FIVE,
  },
});
