/*
 * Draws the form for the member's photo, name, website and description. It holds no form state of
 * its own: useEditProfile supplies the values and errors, and each field sends its text back
 * through change. Saving and closing are not triggered from here, because that hook handles the
 * buttons of the navigation bar. Focusing a field only sends an analytics event.
 */
import {observer} from 'mobx-react-lite';
import {useRef} from 'react';
import {Pressable, StyleSheet, type TextInput, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {UserController} from '@/model/controllers/UserController';
import {IS_IPHONE} from '@/platform/device';
import {MaterialTextField} from '@/src/app/Components/fields/MaterialTextField';
import {Icon} from '@/src/app/Components/images/Icon';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {trackProfile} from './trackProfile';
import {useEditProfile} from './useEditProfile';

/**
 * Width and height of the photo on screen. Half of it is the radius that makes the dashed
 * placeholder round, so the circle follows when this value changes.
 */
const SIZE = 100;

/**
 * Returns a handler instead of tracking at once, so trackFocus('about') can be passed directly as
 * onFocus and fires on each focus.
 */
const trackFocus = (field_name: string) => () => trackProfile('action', 'edit_field_edit_profile', {field_name});

export const EditProfile = observer(function EditProfile({componentId}: {componentId: string}) {
  // The values already combine the saved texts with the member's edits. Errors are recomputed as
  // the member types, so a message disappears as soon as its field is valid.
  const {values, errors, photo, isSaving, change, completeWebsite, choosePhoto} = useEditProfile(componentId);
  // Passed as next to the name field and as ref to the website field, which links the two. The
  // about ref links the website to the last field in the same way, so a new field in between has
  // to join this chain.
  const website = useRef<TextInput>(null);
  const about = useRef<TextInput>(null);
  const user = UserController.getConnectedUserEnt();
  // A newly chosen photo counts at once, before its upload has finished. A default profile image
  // does not count, so the dashed placeholder appears instead.
  const hasPhoto = !!photo || user?.hasNonDefaultProfileImage();

  // A new photo is shown from its local path; without one, image stays undefined and UserImage has
  // only the user to go by. The picture is requested at 200 for a display width of 100, which
  // keeps it sharp on dense screens. The website is completed on blur and not while typing, since
  // rewriting the text under the cursor would disturb the input.
  return (
    <FormScrollView style={isSaving && styles.saving}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="Change profile picture"
        onPress={choosePhoto}
        style={({pressed}) => [styles.photo, pressed && styles.pressed]}
      >
        {hasPhoto ? (
          <>
            <UserImage
              disabled
              user={user}
              image={photo ? {uri: photo} : undefined}
              imageWidth={SIZE * 2}
              displayWidth={SIZE}
            />
            <View style={styles.badge}>
              <Icon name="image" size={16} color={Colors.WHITE._ONE} />
            </View>
          </>
        ) : (
          <View style={styles.noPhoto}>
            <Icon name="image" color={Colors._QUILLNEST} />
          </View>
        )}
      </Pressable>
      {IS_IPHONE || hasPhoto ? (
        <PaperText style={[Typography.body14, styles.caption]}>
          {IS_IPHONE ? 'Profile photo\n360 x 360 minimum' : 'Profile photo'}
        </PaperText>
      ) : null}
      <MaterialTextField
        label="Full name*"
        value={values.full_name}
        error={errors.full_name}
        onChangeText={change('full_name')}
        onFocus={trackFocus('full_name')}
        autoCapitalize="words"
        autoCorrect={false}
        next={website}
      />
      <MaterialTextField
        ref={website}
        label="Website"
        value={values.website_url}
        error={errors.website_url}
        onChangeText={change('website_url')}
        onFocus={trackFocus('website_url')}
        onBlur={completeWebsite}
        autoCapitalize="none"
        autoCorrect={false}
        inputMode="url"
        next={about}
      />
      <MaterialTextField
        ref={about}
        label="About you"
        value={values.about}
        onChangeText={change('about')}
        onFocus={trackFocus('about')}
        multiline
      />
    </FormScrollView>
  );
});

/**
 * The saving style dims the form and also blocks touches, so no field can be edited by touch while
 * its values are being sent.
 */
const styles = StyleSheet.create({
  saving: {opacity: 0.5, pointerEvents: 'none'},
  photo: {alignSelf: 'center', width: SIZE, height: SIZE, marginBottom: 8},
  pressed: {opacity: 0.6},
  noPhoto: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderStyle: 'dashed',
    borderColor: Colors._QUILLNEST_OPACITY_30,
    borderRadius: SIZE / 2,
  },
  badge: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 33,
    height: 33,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: Colors.WHITE._ONE,
    borderRadius: 17,
    backgroundColor: Colors._QUILLNEST,
  },
  caption: {marginBottom: 16, textAlign: 'center', color: Colors.GREY._TWO},
});
