/*
 * Draws the sheet in which a member picks a brand color, either on a panel or by typing a hex
 * code. It keeps no state: values and handlers come from the view controller hook. The panel and
 * the field feed the same color, and the swatch shows the result. Whether the color is kept is
 * decided when the sheet closes, in `onCloseColorPicker`.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {PaperTextInput} from '@/src/app/Components/fields/PaperTextInput';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {ColorPanel} from '@/src/routes/private/New/FlowActionSheets/Colors/ColorPanel';
import {ColorSheetHeader} from '@/src/routes/private/New/FlowActionSheets/Colors/ColorSheetHeader';
import {useBrandColorViewController} from './useBrandColorViewController';

const {BRAND_COLOR} = TestIds.ONBOARDING.BRANDING;

export const BrandColorActionSheet = observer(function BrandColorActionSheet({componentId}: {componentId: string}) {
  // `brandColor` is the color in the store, and `colorInput` is the text in the field. They differ
  // while a code is incomplete, so the panel and the swatch keep the last valid color during
  // typing.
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

  // The code is put into capitals for display only; the state keeps it as it was set. The limit of
  // 7 characters fits "#" and six digits, such as "#1A2B3C".
  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      accessibilityLabel="Select brand color"
      height={400}
      withOverlay={false}
      useScrollView={false}
      HeaderComponent={
        <ColorSheetHeader
          title="Select brand color"
          saveText="DONE"
          cancelTestID={BRAND_COLOR._CANCEL}
          saveTestID={BRAND_COLOR._DONE}
          onCancel={onCancel}
          onSave={onDone}
        />
      }
      onClose={onCloseColorPicker}
    >
      <View style={styles.body}>
        <ColorPanel color={brandColor} onChange={onSelectColor} />
        <View style={styles.row}>
          <View style={[styles.swatch, {backgroundColor: brandColor}]} />
          <PaperTextInput
            mode="outlined"
            accessibilityLabel="Hex code"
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

/**
 * The swatch and the field share a height of 48, so they line up in the row.
 */
const styles = StyleSheet.create({
  body: {flex: 1, gap: 16, width: '90%', alignSelf: 'center', paddingTop: 16, paddingBottom: 24},
  row: {flexDirection: 'row', gap: 12},
  swatch: {width: 48, height: 48, borderRadius: 5, borderWidth: 1, borderColor: Colors.GREY._FOUR},
  field: {flex: 1, minHeight: 48, height: 48},
  code: {color: Colors.GREY._THREE},
});
