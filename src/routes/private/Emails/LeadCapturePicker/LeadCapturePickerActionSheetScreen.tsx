/*
 * Shows a sheet with the links that can be shared, and hands the tapped one to the caller. The
 * caller supplies everything through data: loadData refreshes the list, getData reads it, and
 * onSelect receives the choice. The loader runs these two in that order, and its result feeds both
 * the list and the height of the sheet. Closing runs through dismiss, which the modal hook builds
 * from the close function of the sheet.
 */
import {Pressable, StyleSheet} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import type {LinkedForm} from '@/controllers/Company/publicLinks';
import {tryAndLog} from '@/core/tryAndLog';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {Icon} from '@/src/app/Components/images/Icon';
import {EmptyState} from '@/src/app/Components/lists/EmptyState';
import {useListFrame} from '@/src/app/Components/lists/useListFrame';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {useModalScreen} from '@/src/app/Components/screens/useModalScreen';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import picture from '@/src/assets/illustrations/empty-contact-forms.svg';

interface LeadCapturePickerProps {
  componentId: string;
  data: {
    topBar: {title: string; subtitle: string};
    /**
     * Its result is ignored. The loaded forms have to be readable through getData once this
     * promise settles.
     */
    loadData(): Promise<unknown>;
    getData(): LinkedForm[];
    /** Gets the chosen form. The sheet stays open, so that the member can choose another one. */
    onSelect(form: LinkedForm): void;
    analytics: {eventName: string; pageName: string};
  };
}

/** Lists the forms and cards of the business that have a public page, so that the member can share a link to it. */
export function LeadCapturePickerActionSheetScreen({componentId, data}: LeadCapturePickerProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // Adds the load event to the names that the caller gives, so the caller passes only eventName
  // and pageName.
  const analytics = {mainEvent: ANALYTICS_EVENT_NAMES._LOAD, ...data.analytics};
  const [dismiss] = useModalScreen(componentId, analytics, close, NavigationAdapter.ORDER._LIGHT_BOX);
  const load = useLoaded(async () => {
    await tryAndLog('The newest links', data.loadData);
    return data.getData(); // if the request has failed, this is the list from the last time
  });

  // Spreads the loading state into the frame, so that the failure text, the empty picture and the
  // rows all follow from the same load.
  const list = useListFrame({
    ...load,
    failureText: 'Links could not be loaded',
    empty: <EmptyState picture={picture} title="No Links Available" />,
    // The index keeps keys distinct if the same id occurs twice: two entries with id 7 at
    // positions 0 and 1 get "7_0" and "7_1".
    keyExtractor: ({id}: LinkedForm, index: number) => `${id}_${index}`,
    renderItem: ({item}: {item: LinkedForm}) => (
      <Pressable
        accessibilityRole="button"
        onPress={() => data.onSelect(item)}
        style={({pressed}) => [styles.row, pressed && styles.pressed]}
      >
        <PaperText style={[Typography.body18, styles.title]}>{item.title}</PaperText>
        <Icon name="link" color={Colors.BLUE._THREE} />
      </Pressable>
    ),
    ListHeaderComponent: <PaperText style={[Typography.body16, styles.subtitle]}>{data.topBar.subtitle}</PaperText>,
  });

  // A fixed height of 500 applies only once there is at least one form. While data is missing, or
  // if the list is empty, height is undefined and the sheet gets no fixed size.
  return (
    <PagesActionSheet
      actionSheetRef={actionSheetRef}
      onClose={dismiss}
      title={data.topBar.title}
      height={load.data?.length ? 500 : undefined}
      flatListProps={list}
    />
  );
}

const styles = StyleSheet.create({
  subtitle: {paddingHorizontal: 14, paddingBottom: 16, color: Colors.GREY._TWO},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 14, paddingVertical: 10},
  pressed: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  title: {flex: 1},
});
