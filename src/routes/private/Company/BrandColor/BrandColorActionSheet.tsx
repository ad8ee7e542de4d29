import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {PaperText} from '@/src/app/Components/PaperText';
import {PaperTextInput} from '@/src/app/Components/PaperTextInput';
import {Typography} from '@/src/app/Components/Typography';
import {UltraActionSheet} from '@/src/app/Components/UltraActionSheet';
import {ColorPanel} from '@/src/routes/private/New/FlowActionSheets/Colors/ColorPanel';
import {useBrandColorViewController} from './useBrandColorViewController';

const {BRAND_COLOR} = TestIds.ONBOARDING.BRANDING;

/** The first colour of a new brand, tried on the test file that stays in sight above. */
export const BrandColorActionSheet = observer(function BrandColorActionSheet({componentId}: {componentId: string}) {
  const {
    actionSheetRef,
    brandColor,
    colorInput,
    onSelectColor,
    onChangeColorText,
    onCancel,
    onDone,
    onCloseColorPicker,
  } = useBrandColorViewController(componentId);

  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      accessibilityLabel="Select brand color"
      height={400}
      withOverlay={false}
      useScrollView={false}
      HeaderComponent={<ColorPickerHeader onCancel={onCancel} onDone={onDone} />}
      onClose={onCloseColorPicker}
    >
      <View style={styles.body}>
        <ColorPanel color={brandColor} onChange={onSelectColor} />
        <View style={styles.row}>
          <View style={[styles.swatch, {backgroundColor: brandColor}]} />
          <PaperTextInput
            mode="outlined"
            accessibilityLabel="Color code"
            testID={BRAND_COLOR._COLOR_INPUT}
            baseColor={Colors.GREY._FOUR}
            autoCapitalize="characters"
            autoCorrect={false}
            spellCheck={false}
            maxLength={7}
            returnKeyType="done"
            value={colorInput.toUpperCase()}
            onChangeText={onChangeColorText}
            style={styles.field}
            contentStyle={styles.code}
          />
        </View>
      </View>
    </UltraActionSheet>
  );
});

interface HeaderProps {
  onCancel(): void;
  onDone(): void;
}

const ColorPickerHeader = ({onCancel, onDone}: HeaderProps) => (
  <View style={styles.header}>
    <HeaderButton text="CANCEL" color={Colors.GREY._THREE} testID={BRAND_COLOR._CANCEL} onPress={onCancel} />
    <PaperText accessibilityRole="header" style={Typography.title18}>
      Select brand color
    </PaperText>
    <HeaderButton text="DONE" color={Colors.BLUE._THREE} testID={BRAND_COLOR._DONE} onPress={onDone} />
  </View>
);

interface HeaderButtonProps {
  text: string;
  color: string;
  testID: string;
  onPress(): void;
}

const HeaderButton = ({text, color, testID, onPress}: HeaderButtonProps) => (
  <Pressable
    accessibilityRole="button"
    testID={testID}
    onPress={onPress}
    style={({pressed}) => [styles.button, pressed && styles.pressed]}
  >
    <PaperText style={[Typography.emphasis16, {color}]}>{text}</PaperText>
  </Pressable>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 48,
    paddingHorizontal: 20,
  },
  button: {justifyContent: 'center', height: 44},
  pressed: {opacity: 0.6},
  body: {flex: 1, gap: 16, width: '90%', alignSelf: 'center', paddingTop: 16, paddingBottom: 24},
  row: {flexDirection: 'row', gap: 12},
  swatch: {width: 48, height: 48, borderRadius: 5, borderWidth: 1, borderColor: Colors.GREY._FOUR},
  field: {flex: 1, minHeight: 48, height: 48},
  code: {color: Colors.GREY._THREE},
});
