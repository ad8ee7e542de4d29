/*
 * Draws the square logo button of the branding form, either as an upload prompt or as the current
 * logo under a dark veil with an edit icon. It keeps no state: the parent supplies the logo and
 * decides what a press does.
 */
import {Image} from 'expo-image';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {Icon} from '@/src/app/Components/images/Icon';

interface PhotoUploadViewProps {
  /** An empty string if there is no logo. */
  uri: string;
  /**
   * Side of the square in points, used for both the button and the image so that the two stay
   * aligned.
   */
  size?: number;
  onPress(): void;
}

const ids = TestIds.ONBOARDING.BRANDING;

/**
 * Whether uri is set decides the label, the dashed border and the content together, so a screen
 * reader hears the same action that the icon shows.
 */
export const PhotoUploadView = ({uri, size = 176, onPress}: PhotoUploadViewProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={uri ? 'Edit logo' : 'Upload logo'}
    onPress={onPress}
    testID={ids._UPLOAD_OR_EDIT_LOGO_BUTTON}
    style={({pressed}) => [styles.place, {width: size, height: size}, !uri && styles.empty, pressed && styles.pressed]}
  >
    {uri ? (
      <>
        <Image
          source={uri}
          contentFit="contain"
          style={{width: size, height: size}}
          testID={ids._UPLOAD_OR_EDIT_LOGO_VIEW_IMAGE}
        />
        <View style={styles.veil}>
          <Icon name="edit" color={Colors.WHITE._THREE} />
        </View>
      </>
    ) : (
      <Icon name="upload" color={Colors.BLUE._THREE} />
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  place: {alignItems: 'center', justifyContent: 'center', borderRadius: 6, overflow: 'hidden'},
  empty: {borderWidth: 1, borderStyle: 'dashed', borderColor: Colors.BLUE._THREE},
  veil: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,.5)',
  },
  pressed: {opacity: 0.6},
});
