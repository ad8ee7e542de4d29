/*
 * Lets a member edit the company name, the brand color and the logo, and open a preview of them.
 * The view controller hook supplies the form, the branding store and the handlers; the screen
 * itself only keeps whether the color sheet is open. The name goes through the form with its
 * validation, while the color is written directly to the branding store. As an observer, the
 * screen redraws the color disc and the logo when that store changes.
 */
import {observer} from 'mobx-react-lite';
import {useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {PresetTextInput} from '@/src/app/Components/fields/PresetTextInput';
import {FormScrollView} from '@/src/app/Components/screens/FormScrollView';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {AddColorSheet} from '@/src/routes/private/New/FlowActionSheets/Colors/AddColorSheet';
import {PhotoUploadView} from './PhotoUploadView';
import {useCompanyBrandViewController} from './useCompanyBrandViewController';

const ids = TestIds.COMPANY._BRAND;
/**
 * These ids come from the onboarding group and not from the company brand group above, so a change
 * to them can affect the tests of both.
 */
const {_COLOR_PICKER_DIALOG, _EDIT_COLOR_VIEW, _UPLOAD_OR_EDIT_LOGO_VIEW} = TestIds.ONBOARDING.BRANDING;

/**
 * The error under the name appears only once the form is touched, so a new form doesn't open with
 * a complaint. The logo tile picks its handler from `isEditLogoState`: `onEditLogo` if it is set,
 * otherwise `onUploadLogo`.
 */
export const CompanyBrandScreen = observer(function CompanyBrandScreen({componentId}: {componentId: string}) {
  const {form, branding, onPressLearnMore, onEditColor, onUploadLogo, onEditLogo, onSelectPreview} =
    useCompanyBrandViewController(componentId);
  // Local state is enough, since nothing outside this screen needs to know that the sheet is open.
  const [isChoosingColor, setChoosingColor] = useState(false);

  // The color sheet is a sibling of the scroll view, so it doesn't scroll with the form. It is
  // mounted only while a color is being chosen, so each opening starts fresh with the current
  // color. `onTry` and `onSave` both write to the branding store, which is why the disc behind the
  // sheet follows the colors as they are tried.
  return (
    <View style={styles.page}>
      <FormScrollView style={styles.content}>
        <View style={styles.section}>
          <PresetTextInput
            label="Company name"
            placeholder="Acme"
            autoComplete="name"
            autoCorrect={false}
            returnKeyType="done"
            value={form.values.companyName}
            error={form.isTouched ? form.errors.companyName : undefined}
            onChangeText={form.handleChange('companyName')}
            testID={ids._COMPANY_NAME_INPUT_FIELD}
          />
          <View style={styles.row} testID={_EDIT_COLOR_VIEW}>
            <View style={styles.texts}>
              <PaperText accessibilityRole="header" style={styles.title}>
                BRAND COLOR
              </PaperText>
              <PaperText style={[Typography.body16, styles.grey]}>
                Your main brand color will appear on client-facing files and in your client portal.
              </PaperText>
              <Pressable accessibilityRole="link" onPress={onPressLearnMore} style={styles.link}>
                <PaperText style={[Typography.body16, styles.linkText]}>Learn more.</PaperText>
              </Pressable>
            </View>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={`Brand color, ${branding.color}`}
              onPress={() => {
                // The controller hears of the tap first; the sheet itself opens through the local
                // state on the next line.
                onEditColor();
                setChoosingColor(true);
              }}
              style={({pressed}) => [styles.ring, pressed && styles.pressed]}
              testID={ids._EDIT_COLOR}
            >
              <View style={[styles.disc, {backgroundColor: branding.color || undefined}]} />
            </Pressable>
          </View>
        </View>
        <View style={[styles.section, styles.row]} testID={_UPLOAD_OR_EDIT_LOGO_VIEW}>
          <View style={styles.texts}>
            <PaperText accessibilityRole="header" style={styles.title}>
              LOGO
            </PaperText>
            <PaperText style={[Typography.body16, styles.grey]}>{'Upload your logo here.\n(100x100px)'}</PaperText>
          </View>
          <PhotoUploadView
            uri={branding.logoUri}
            size={100}
            onPress={branding.isEditLogoState ? onEditLogo : onUploadLogo}
          />
        </View>
        <Pressable
          accessibilityRole="button"
          onPress={onSelectPreview}
          style={({pressed}) => [styles.preview, pressed && styles.pressed]}
          testID={ids._PREVIEW}
        >
          <PaperText style={[Typography.emphasis16, {color: Colors.BLUE._THREE}]}>
            Preview your company branding
          </PaperText>
        </Pressable>
      </FormScrollView>
      {isChoosingColor ? (
        <AddColorSheet
          title="Select brand color"
          saveText="DONE"
          testID={_COLOR_PICKER_DIALOG}
          color={branding.color}
          onTry={color => branding.setColor(color)}
          onSave={color => branding.setColor(color)}
          onClose={() => setChoosingColor(false)}
        />
      ) : null}
    </View>
  );
});

/**
 * The scroll view has no side padding and the sections bring their own 14, so the lines between
 * them reach both edges. The link is 44 high for an easy tap, but its margins of -8 above and
 * below let it take up only 28 in the layout. The ring of 48 has a border of 2, which leaves 44
 * inside, so the disc of 40 keeps a gap of 2 all around.
 */
const styles = StyleSheet.create({
  page: {flex: 1},
  content: {paddingHorizontal: 0},
  section: {
    gap: 12,
    paddingHorizontal: 14,
    paddingBottom: 24,
    marginBottom: 24,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
  },
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16},
  texts: {flexShrink: 1, maxWidth: 208, gap: 6},
  title: {...Typography.emphasis14, letterSpacing: 0.4, color: Colors.GREY._THREE},
  grey: {color: Colors.GREY._TWO},
  link: {alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44, marginVertical: -8},
  linkText: {color: Colors.BLUE._THREE, textDecorationLine: 'underline'},
  ring: {
    width: 48,
    height: 48,
    marginRight: 26,
    borderRadius: 24,
    borderWidth: 2,
    borderColor: Colors.BLUE._THREE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: {width: 40, height: 40, borderRadius: 20},
  preview: {alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44, paddingHorizontal: 14},
  pressed: {opacity: 0.6},
});
