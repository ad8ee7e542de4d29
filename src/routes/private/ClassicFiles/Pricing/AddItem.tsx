/*
 * Shows a list with a blank-item button as its header and the connected company's vendor packages
 * as its rows. A press doesn't send a request from here: it wraps the matching PayableController
 * call in a function and hands that to onCreate, so the opener decides how to run it and what to
 * do if it fails. The fileId is part of each of those calls, while the file itself only supplies
 * names for the screen.
 */
import {FlatList, Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PayableController} from '@/controllers/ClassicFiles/PayableController';
import {getFileById} from '@/controllers/ClassicFiles/storedFiles';
import {formatPriceWithCurrency} from '@/core/common/money';
import {CompanyController} from '@/model/controllers/CompanyController';
import type {NonRealmCompanyVendorPackage} from '@/model/entities/NonRealmCompanyVendorPackage';
import type {NonRealmWorkspaceFile} from '@/model/entities/NonRealmWorkspaceFile';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {Icon} from '@/src/app/Components/images/Icon';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {Typography} from '@/src/app/Components/texts/Typography';
import {payableNames} from './payableNames';
import {usePricingScreen} from './usePricingScreen';

interface AddItemProps {
  componentId: string;
  data: {
    /**
     * The argument is a function and not a promise, so that the request starts when the receiver
     * calls it and can run under the receiver's own loading overlay.
     */
    fileId: string;
    /** Gets a function that adds the member's choice to the file, and runs it. */
    onCreate(create: () => Promise<NonRealmWorkspaceFile>): void;
  };
}

/** Lets the member add a blank item, or one of the packages that the business has saved. */
export function AddItem({componentId, data: {fileId, onCreate}}: AddItemProps) {
  // Looked up again at each render, and used for nothing but the title and the screen names. The
  // requests below take fileId directly.
  const {title, screens} = payableNames(getFileById(fileId));
  const leave = () => NavigationAdapter.pop(componentId);
  // One wrapper serves the blank button and all package rows, with leave as the way off the
  // screen. A further button that creates something should go through it as well.
  const answer = useSinglePress(leave);
  usePricingScreen(componentId, `${title} Add Item Screen View`, screens.ITEM_ADD._BACK, leave);

  // Without a connected company the data is undefined, which FlatList treats as an empty list: the
  // header with the blank button still shows.
  return (
    <FlatList
      data={CompanyController.getConnectedCompany()?.vendorPackages}
      keyExtractor={({id}) => id}
      ListHeaderComponent={
        <>
          <Pressable
            accessibilityRole="button"
            onPress={answer(() => onCreate(() => PayableController.createNewCustomItem(fileId)))}
            style={({pressed}) => [styles.blank, pressed && styles.pressed]}
          >
            <Icon name="plus" color={Colors.BLUE._THREE} />
            <PaperText style={[Typography.title16, styles.link]}>Add blank item</PaperText>
          </Pressable>
          <SettingsGroupTitle text="MY PACKAGES" />
        </>
      }
      renderItem={({item}) => (
        <PackageView
          data={item}
          onPress={answer(() => onCreate(() => PayableController.createNewPackage(fileId, item.id)))}
        />
      )}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * The price is tested by type and not by truthiness, so a package with a total of 0 still shows
 * its price, while one without a total shows none. A missing count reads as "0 ITEM PACKAGE".
 */
const PackageView = ({data, onPress}: {data: NonRealmCompanyVendorPackage; onPress(): void}) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({pressed}) => [styles.package, pressed && styles.pressed]}
  >
    <View style={styles.line}>
      <PaperText style={[Typography.title16, styles.title]}>{data.title}</PaperText>
      {typeof data.totalPrice === 'number' ? (
        <PaperText style={[Typography.body16, styles.price]}>{formatPriceWithCurrency(data.totalPrice)}</PaperText>
      ) : null}
    </View>
    <View style={styles.count}>
      <Icon name="package-16" color={Colors.GREY._TWO} />
      <PaperText style={[Typography.caption12, {color: Colors.GREY._TWO}]}>
        {data.baseServicesCount ?? 0} ITEM PACKAGE
      </PaperText>
    </View>
  </Pressable>
);

/**
 * The title takes the width that the price leaves, so a long title wraps and doesn't push the
 * price out of the card.
 */
const styles = StyleSheet.create({
  list: {paddingBottom: 32},
  blank: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    marginTop: 10,
    paddingHorizontal: 14,
    backgroundColor: Colors.WHITE._ONE,
  },
  link: {color: Colors.BLUE._THREE},
  pressed: {opacity: 0.6},
  package: {
    gap: 6,
    padding: 14,
    borderBottomWidth: 1,
    borderColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
  line: {flexDirection: 'row', justifyContent: 'space-between', gap: 16},
  title: {flex: 1},
  price: {fontVariant: ['tabular-nums']},
  count: {flexDirection: 'row', alignItems: 'center', gap: 6},
});
