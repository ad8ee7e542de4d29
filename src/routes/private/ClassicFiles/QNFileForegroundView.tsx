/*
 * Draws the cover with the logo and two lines of text over it, taking each from the first source
 * that has something. Input not yet saved comes first, then the file, then the connected company
 * or user for the texts. The layers are stacked in the order they are rendered: the cover's press
 * area lies above the image and its overlay, and the logo and texts lie above that area. The
 * component keeps no state, so callers pass in typed text and get taps back through callbacks.
 */
import {Image} from 'expo-image';
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {coverInWork, logoInWork} from '@/controllers/ClassicFiles/fileImages';
import {CompanyController} from '@/model/controllers/CompanyController';
import {UserStoreAccessors} from '@/model/controllers/UserStoreAccessors';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {Icon} from '@/src/app/Components/images/Icon';
import {PhotoOverlay} from '@/src/app/Components/images/PhotoOverlay';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {coverImageUrl} from './coverImageUrl';

interface QNFileForegroundViewProps {
  height: number;
  /**
   * Without a file, the texts come from the connected company and user, and the logo box stays
   * plain, without the placeholder icon.
   */
  file?: NonRealmWorkspaceFile;
  /** The title that the member has typed, before it's saved. */
  title?: string;
  /**
   * Like `title`, this is the typed text before it's saved.
   */
  subtitle?: string;
  /** Without these callbacks, the cover image and the logo can't be tapped. */
  onPress?(): void;
  /**
   * When this is missing, the logo still shows, but it's disabled and is no longer an accessible
   * element of its own.
   */
  onCompanyPress?(): void;
}

/** The header of a classic file as its clients see it: cover image, logo and sender. */
export const QNFileForegroundView = observer(function QNFileForegroundView(props: QNFileForegroundViewProps) {
  const {height, file, title, subtitle, onPress, onCompanyPress} = props;
  // A picture still in work replaces the stored one. The check on `file` comes first because the
  // lookup needs a file, and without one the result is undefined and the fallback is used.
  const cover = (file && coverInWork(file).newImageUri) ?? coverImageUrl(file, height);
  // The 50 asked for here equals the width and height of the logo box in the styles.
  const logo = (file && logoInWork(file).newImageUri) ?? file?.headerIconImageUrl(50);
  // The two operators differ on purpose of the result: `||` lets an empty typed title fall back,
  // whereas `??` brings in the company name only if the file's title is null or undefined. With ''
  // typed and 'Studio' stored, the header shows 'Studio'.
  const from = title || (file?.headerTitle ?? CompanyController.getConnectedCompanyName());
  const by = subtitle || (file?.headerSubtitle ?? UserStoreAccessors.getConnectedUserEntity()?.name);

  // The cover's press area is a sibling below the logo, not its parent, so a tap on an enabled
  // logo reaches only the logo's callback. The logo box has three forms: the picture, a
  // placeholder when a file has no logo, or an empty box when there is no file.
  return (
    <View style={[styles.cover, {height}]}>
      <Image source={cover} contentFit="cover" accessibilityLabel="" style={StyleSheet.absoluteFill} />
      <PhotoOverlay />
      {onPress ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="Change cover image"
          onPress={onPress}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      <Pressable
        accessible={Boolean(onCompanyPress)}
        accessibilityRole="button"
        accessibilityLabel="Change logo"
        disabled={!onCompanyPress}
        onPress={onCompanyPress}
        style={[styles.logo, file && !logo && styles.noLogo]}
      >
        {logo ? (
          <Image source={logo} contentFit="cover" accessibilityLabel="" style={StyleSheet.absoluteFill} />
        ) : file ? (
          <>
            <Icon name="image" size={20} color={Colors.WHITE._ONE} />
            <PaperText style={styles.logoText}>LOGO</PaperText>
          </>
        ) : null}
      </Pressable>
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={[Typography.title18, styles.text, styles.bold]}>
          {from}
        </PaperText>
        <PaperText numberOfLines={1} style={[Typography.body16, styles.text]}>
          {by}
        </PaperText>
      </View>
    </View>
  );
});

/**
 * The texts start at 75, which is the logo's left edge of 15 plus its width of 50 and a gap of 10.
 * They ignore touches, so a tap on a name reaches the cover's press area beneath.
 */
const styles = StyleSheet.create({
  cover: {backgroundColor: Colors.BLUE._NAVY, overflow: 'hidden'},
  logo: {
    position: 'absolute',
    left: 15,
    bottom: 26,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.BLUE._NAVY,
  },
  noLogo: {backgroundColor: Colors.BLUE._THREE},
  logoText: {fontSize: 12, lineHeight: 15, fontWeight: 'bold', color: Colors.WHITE._ONE},
  texts: {position: 'absolute', left: 75, right: 16, bottom: 28, pointerEvents: 'none'},
  text: {
    color: Colors.WHITE._ONE,
    textShadowColor: 'rgba(0,0,0,0.5)',
    textShadowOffset: {width: 0, height: 1},
    textShadowRadius: 3,
  },
  bold: {fontWeight: 'bold'},
});
