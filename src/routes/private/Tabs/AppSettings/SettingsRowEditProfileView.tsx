/*
 * Shows the member's profile row with two separate touch targets: the row opens the profile
 * editor, and the picture over it opens the photo. The row gets an empty placeholder as its
 * picture, which reserves the space that the real image covers.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {DatadogLogger} from '@/core/DatadogLogger';
import {UserController} from '@/model/controllers/UserController';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {useOnMount} from '@/src/app/Components/screens/useOnMount';
import {SettingsRow} from './SettingsRow';
import {useEditProfileViewController} from './useEditProfileViewController';

interface EditProfileRowProps {
  componentId: string;
  text: string;
  subText: string;
}

/**
 * The image must stay centred on its placeholder. The placeholder spans 14 to 42 points from the
 * left, and the overlay spans 6 to 50, so both centres are at 28.
 */
const IMAGE_SIZE = 28;

export const SettingsRowEditProfileView = observer(function SettingsRowEditProfileView({
  componentId,
  ...texts
}: EditProfileRowProps) {
  const {onEditProfilePress, onProfileImagePress} = useEditProfileViewController(componentId).editProfileProps;
  const user = UserController.getConnectedUser();

  // Logs once, on mount, and not during rendering, which an observer can repeat. It has to stay
  // above the early return, as a hook.
  useOnMount(() => {
    if (!user.id) DatadogLogger.log('settings_row_edit_profile', 'Error', {error: 'no user found'});
  });

  // Without an id there is nothing to edit, so the row is left out.
  if (!user.id) return null;
  return (
    <View>
      <SettingsRow {...texts} isSubTextWhole onPress={onEditProfilePress} picture={<View style={styles.place} />} />
      <UserImage
        user={user}
        imageWidth={IMAGE_SIZE * 2}
        displayWidth={IMAGE_SIZE}
        containerStyle={styles.image}
        accessibilityLabel="Profile picture"
        onPress={onProfileImagePress}
      />
    </View>
  );
});

// The profile picture can be tapped by itself. So it lies over the row, and isn't a child of it.
const styles = StyleSheet.create({
  place: {width: IMAGE_SIZE},
  image: {
    position: 'absolute',
    left: 6,
    top: 0,
    bottom: 0,
    width: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
