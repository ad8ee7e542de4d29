/*
 * Explains how a member can get their profile featured: a photo with a headline, three tips, a
 * close button and a floating button that opens the profile editor. Both buttons record a tap
 * before they act. The texts are fixed, so nothing is loaded and the view keeps no state of its
 * own.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {openEditProfileScreen} from '@/controllers/Profile/openEditProfileScreen';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {SvgImage} from '@/platform/svg';
import {QNGradientButtonWrapper} from '@/src/app/Components/buttons/QNGradientButtonWrapper';
import {Icon} from '@/src/app/Components/images/Icon';
import {useModalScreen} from '@/src/app/Components/screens/useModalScreen';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import photo from '@/src/assets/illustrations/discover-info-photo.svg';

/**
 * Becomes part of the event names, as in close_featured_info_modal and
 * edit_profile_featured_info_modal, so changing it renames those events.
 */
const page = 'featured_info_modal';
/**
 * Keeps the photo at a ratio of 5 to 4: a screen 375 wide gives a height of 300. The picture and
 * its frame both use this value.
 */
const HEIGHT = SCREEN._WIDTH / 1.25;

/**
 * The titles serve as React keys and must stay different from each other.
 */
const TIPS = [
  ['COMPLETE YOUR PROFILE', 'Make sure your profile is up to date and completely filled out (esp that profile photo).'],
  [
    'SHOWCASE YOUR WORK',
    'Publish your most recent work and collaborations. Top projects have multiple images, good descriptions and collaborators. PRO TIP: show love to the creatives you worked with by adding them as a collaborator, its a great way to connect and help one another build your portfolio.',
  ],
  [
    'BE AN EXPERT CONNECTOR',
    'Connect to creatives you know! This illustrates your professional clout and reputation in the community.',
  ],
];

export function GetFeaturedView({componentId}: {componentId: string}) {
  // The hook's callback closes without recording a tap; only the close button goes through
  // closeByTap. The callback may refer to close here because it runs after the assignment.
  const [close] = useModalScreen(componentId, {}, () => close());
  useOnMount(() => QNAnalyticsController.startScreen('Get Featured View'));

  const closeByTap = () => {
    QNAnalyticsController.newTrackWithProperties('tap', `close_${page}`);
    close();
  };
  // Does not call close, so this function leaves it to openEditProfileScreen what becomes of the
  // modal.
  const editProfile = () => {
    QNAnalyticsController.newTrackWithProperties('tap', `edit_profile_${page}`, {page});
    void openEditProfileScreen();
  };

  // Order matters inside the photo frame: the gradient covers the picture, and the headline comes
  // after it so that it is not darkened. The gradient runs from transparent to about 75% black (bf
  // is 191 of 255), which keeps the white text readable near the bottom.
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.photo}>
          <SvgImage source={photo} width={SCREEN._WIDTH} height={HEIGHT} />
          <LinearGradient colors={['#00000000', '#000000bf']} style={StyleSheet.absoluteFill} />
          <PaperText accessibilityRole="header" style={styles.headline}>
            {'Get Your\nProfile Featured'}
          </PaperText>
        </View>
        {TIPS.map(([title, text]) => (
          <View key={title} style={styles.tip}>
            <PaperText style={[Typography.title16, styles.bold]}>{title}</PaperText>
            <PaperText style={[Typography.body16, styles.grey]}>{text}</PaperText>
          </View>
        ))}
      </ScrollView>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Close"
        onPress={closeByTap}
        style={({pressed}) => [styles.close, pressed && styles.pressed]}
      >
        <Icon name="close" color={Colors.WHITE._ONE} />
      </Pressable>
      <QNGradientButtonWrapper isFloating isEnabled buttonText="BOOST YOUR PROFILE" onPress={editProfile} />
    </View>
  );
}

/**
 * In headline, the sizes must follow the spread of Typography.display32, or the spread could
 * replace them. The close button is a circle because its radius, 20, is half of its 40 point
 * sides.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  content: {paddingBottom: 88},
  photo: {height: HEIGHT, justifyContent: 'flex-end', overflow: 'hidden'},
  headline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 30,
    ...Typography.display32,
    fontSize: 34,
    lineHeight: 42,
    textAlign: 'center',
    color: Colors.WHITE._ONE,
  },
  tip: {gap: 10, marginTop: 30, marginHorizontal: 20},
  bold: {fontWeight: 'bold'},
  grey: {color: Colors.GREY._TWO},
  close: {
    position: 'absolute',
    top: SCREEN._IS_IPHONE_X ? 48 : 28,
    left: 14,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: Colors.BLACK._ONE_OPACITY_6,
  },
  pressed: {opacity: 0.6},
});
