/*
 * Presents the member's companies in a sheet and runs the callback of the one that is tapped. The
 * rows come from useCompanies, which may still be loading them when the sheet opens, and its
 * status decides what an empty list shows. Choosing and closing both go through useChoiceSheet,
 * which receives the whole data object.
 */
import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {SCREEN_STATES} from '@/constants/DomainConstants/SCREEN_STATES';
import type {CompanyRow} from '@/controllers/Company/CompanyViewController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {Spinner} from '@/src/app/Components/motion/Spinner';
import {UltraActionSheet} from '@/src/app/Components/sheets/UltraActionSheet';
import {useChoiceSheet} from '@/src/app/Components/sheets/useChoiceSheet';
import {Header} from '@/src/app/Components/texts/Header';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {RowItem} from './RowItem';
import {useCompanies} from './useCompanies';

interface CompanySelectActionSheetProps {
  componentId: string;
  data: {
    title: string;
    isBigHeader?: boolean;
    analytics: {eventName: string; pageName: string};
    /** Returns the businesses that are already in the store. */
    getData(): CompanyRow[] | undefined;
    onClose?(hasChosen: boolean): void;
  };
}

export function CompanySelectActionSheet({componentId, data}: CompanySelectActionSheetProps) {
  const {actionSheetRef, choose, onClosed} = useChoiceSheet(componentId, data, NavigationAdapter.ORDER._LIGHT_BOX);
  // While companies is undefined the list has no rows and shows its empty component: the spinner
  // during loading, the alert after a failure. A loaded but empty list has the idle status and
  // shows neither.
  const {companies, status} = useCompanies(data.getData);

  // The height is a fixed share of the screen and doesn't depend on the number of rows: on a
  // screen 800 points high the sheet gets 440.
  return (
    <UltraActionSheet
      actionSheetRef={actionSheetRef}
      onClose={onClosed}
      height={0.55 * SCREEN._HEIGHT}
      HeaderComponent={
        <Header isBigHeader={data.isBigHeader} style={styles.title}>
          {data.title}
        </Header>
      }
      flatListProps={{
        data: companies,
        // Titles may repeat, so the index keeps the keys apart: two companies called "Acme" in the
        // first two places become "Acme-0" and "Acme-1".
        keyExtractor: ({title}, index) => `${title}-${index}`,
        // The row's callback is handed to choose rather than called here, which leaves its timing
        // to the sheet hook.
        renderItem: ({item}) => <RowItem item={item} onPress={() => choose(item.callBack)} />,
        ListEmptyComponent:
          status === SCREEN_STATES._LOADING ? <Loading /> : status === SCREEN_STATES._ERROR ? <Failure /> : null,
        ListFooterComponent: <View style={styles.foot} />,
        showsVerticalScrollIndicator: false,
      }}
    />
  );
}

const Loading = () => (
  <View style={styles.centre}>
    <Spinner size={48} />
  </View>
);

/**
 * The alert role and the live region let a screen reader announce the failure, which replaces the
 * spinner without any action by the member.
 */
const Failure = () => (
  <PaperText accessibilityRole="alert" accessibilityLiveRegion="assertive" style={styles.failure}>
    There was an issue loading your companies, try again later
  </PaperText>
);

const styles = StyleSheet.create({
  title: {marginHorizontal: 14},
  centre: {alignItems: 'center', marginTop: 48},
  failure: {margin: 14, fontSize: 18, lineHeight: 26, textAlign: 'center', color: Colors._QUILLNEST_RED},
  foot: {height: SCREEN._IS_IPHONE_X ? 34 : 14},
});
