/*
 * Draws one entry of the picker as a row to tap. Each row has a title; a proposal or an invoice
 * that is a `NonRealmWorkspaceFile` also shows its price, its package content and its age, and
 * such an invoice gets a picture box at the end. The constant `file` carries that decision, so the
 * markup tests it instead of checking the kind and the class again.
 */
import {Image} from 'expo-image';
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {WORKSPACE_FILES} from '@/constants/AppConstants/WORKSPACE_FILES';
import {Colors} from '@/constants/Colors';
import {formatPriceWithCurrency} from '@/core/common/money';
import {timeSince} from '@/core/date/timeSince';
import {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {AttachKind, Entry} from './attachKinds';

interface EntryRowProps {
  entry: Entry;
  fileType: AttachKind;
  onPress(): void;
}

/**
 * With `unknown` elements, `includes` accepts each attach kind, also those not in the list. A
 * narrower element type would make TypeScript reject the call.
 */
const PRICED: readonly unknown[] = [WORKSPACE_FILES._PROPOSAL, WORKSPACE_FILES._INVOICE];

export const EntryRow = observer(function EntryRow({entry, fileType, onPress}: EntryRowProps) {
  // Undefined for other kinds and for entries of another class. The `instanceof` check matters for
  // priced kinds too, because `Entry` itself promises only an id and titles, not the price and
  // package methods called below.
  const file = PRICED.includes(fileType) && entry instanceof NonRealmWorkspaceFile ? entry : undefined;
  // The size of 40 equals the width and height of the picture box in the styles. A missing file,
  // cover or address gives undefined, and the box then shows the dollar icon.
  const picture = fileType === WORKSPACE_FILES._INVOICE ? file?.coverImage?.croppedImageUrlBySize(40) : undefined;
  // The title falls back to `fileTitle` when it is missing or an empty string. A file without
  // `createdAt` leaves out its age, as there is no date to count from.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={Typography.body16}>
          {entry.title || entry.fileTitle}
        </PaperText>
        {file ? (
          <>
            <PaperText style={[Typography.emphasis14, styles.money]}>
              {formatPriceWithCurrency(file.getTotalPrice())}
            </PaperText>
            <View style={styles.facts}>
              <PaperText style={[Typography.caption12, styles.grey]}>{file.getPackageContent()}</PaperText>
              {file.createdAt ? (
                <PaperText style={[Typography.caption12, styles.grey]}>{`${timeSince(file.createdAt)} ago`}</PaperText>
              ) : null}
            </View>
          </>
        ) : null}
      </View>
      {fileType === WORKSPACE_FILES._INVOICE && file ? (
        <View style={styles.picture}>
          {picture ? (
            <Image source={picture} accessibilityLabel="" style={StyleSheet.absoluteFill} />
          ) : (
            <Icon name="dollar" color={Colors.GREY._THREE} />
          )}
        </View>
      ) : null}
    </Pressable>
  );
});

/**
 * `overflow: 'hidden'` cuts the image to the rounded corners of its box, which it fills by
 * absolute position. `tabular-nums` gives the digits of a price equal widths.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 54,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
  pressed: {backgroundColor: Colors.GREY._FIVE},
  texts: {flex: 1},
  money: {marginTop: 2, fontVariant: ['tabular-nums']},
  facts: {flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginTop: 8},
  grey: {color: Colors.GREY._TWO},
  picture: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.GREY._ONE,
    borderRadius: 4,
  },
});
