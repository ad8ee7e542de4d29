/*
 * Shows the company library in two tabs, images and attachments, with one action button floating
 * above them. It requests the assets on its own, while the tabs read their lists from the company
 * store, so content already in the store appears without waiting for the request. What a tap or
 * the button does is up to the parent, which also supplies the selection order, the button text
 * and the notes for empty tabs.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {ANALYTICS_PAGES} from '@/constants/Analytics/ANALYTICS_PAGES';
import {PROGRESS_CIRCLE} from '@/constants/AppConstants/PROGRESS_CIRCLE';
import {URLS} from '@/constants/AppConstants/URLS';
import {Colors} from '@/constants/Colors';
import {LoadingStatus} from '@/constants/LoadingStatus';
import {Screens} from '@/constants/Screens';
import {TestIds} from '@/constants/TestIds';
import type {LibraryAttachment} from '@/controllers/Emails/AttachmentsObject';
import {openExternalUrl} from '@/core/openExternalUrl';
import {CompanyController} from '@/model/controllers/CompanyController';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import {GlidingView} from '@/platform/animation/GlidingView';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {ReloadView} from '@/src/app/Components/lists/ReloadView';
import {useLoaded} from '@/src/app/Components/lists/useLoaded';
import {PendingView} from '@/src/app/Components/motion/PendingView';
import {snackbarHeight} from '@/src/app/Components/notices/snackbarHeight';
import {TabNavigation} from '@/src/app/Components/pages/TabNavigation';
import {useNavigationScreen} from '@/src/app/Components/screens/useNavigationScreen';
import {LibraryAttachmentsList} from './LibraryAttachmentsList';
import {LibraryImagesGrid} from './LibraryImagesGrid';
import type {LibrarySelection} from './libraryTab';

/**
 * The selection belongs to the parent: this view passes the callbacks on to both tabs and keeps no
 * list of chosen items.
 */
interface CompanyLibraryViewProps extends LibrarySelection {
  componentId: string;
  onTapItem(item: LibraryAttachment): void;
  actionButtonData: {actionText: string; icon?: string; onPressAction(): void};
  emptyNotes: {noImages: string; noAttachments: string};
}

const {_IMAGES_TAB, _ATTACHMENTS_TAB, _ACTION_BUTTON} = TestIds.COMPANY._LIBRARY;
/**
 * The titles also serve as keys: renderTabs compares the key with the first title and treats any
 * other tab as attachments. The two titles must therefore differ.
 */
const TABS = [
  {title: 'Images', testID: _IMAGES_TAB},
  {title: 'Attachments', testID: _ATTACHMENTS_TAB},
];
const ANALYTICS = {
  mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
  eventName: ANALYTICS_PAGES._COMPANY_LIBRARY,
  pageName: 'Company Library Screen',
};

/** The lower edge of the button is 18 points below that of a notice. The other 8 points are the gap between the two. */
const ABOVE_NOTICE = 26;

export const CompanyLibraryView = observer(function CompanyLibraryView({
  componentId,
  onTapItem,
  getIndexOfAttachedItem,
  actionButtonData: {actionText, icon, onPressAction},
  emptyNotes,
}: CompanyLibraryViewProps) {
  // The callbacks use dismiss before this line has assigned it. That works because they run later,
  // on a button press or a close; calling one during the hook itself would throw.
  const [dismiss] = useNavigationScreen(
    componentId,
    ANALYTICS,
    () => dismiss(),
    buttonId => {
      if (buttonId === Screens.COMPANY_LIBRARY._CLOSE) dismiss();
      if (buttonId === Screens.COMPANY_LIBRARY._QUESTION_MARK) void openExternalUrl(URLS._LIBRARY);
    },
  );
  // The update reports failure through a falsy result, so it is turned into an error here.
  // Otherwise useLoaded would take the failed request for a finished one.
  const {status, reload} = useLoaded(async () => {
    const isLoaded = await CompanyController.updateCompanyAssets(CompanyController.getConnectedCompanyId() ?? '');
    if (!isLoaded) throw new Error('No response');
  });

  // Some servers leave out empty lists, and the store then doesn't know that they are loaded. So a finished request
  // also ends the waiting.
  const isWaiting = CompanyStoreController.getCompanyLibraryLoadingStatus() === LoadingStatus._LOADING;
  // Both sources must be unfinished to hold back the tabs. If the store already has the library, a
  // running or failed request changes nothing on screen. If it hasn't, a failure offers a reload
  // and a running request shows the progress view.
  if (isWaiting && status !== 'ready') {
    return status === 'failed' ? <ReloadView onReloadPress={reload} /> : <PendingView progressType={PROGRESS_CIRCLE} />;
  }
  // One object for both tabs, so a file and an image share the same numbering across them.
  const selection = {onTapItem, getIndexOfAttachedItem};
  // A notice lifts the button: a height of 50 gives -(50 + 26), which is 76 points upwards. A
  // height of zero is passed on as it is, so the button rests at the bottom without the extra 26.
  const noticeHeight = snackbarHeight.get();
  return (
    <View style={styles.screen}>
      <TabNavigation
        tabsInfo={TABS}
        renderTabs={({key}) =>
          key === TABS[0].title ? (
            <LibraryImagesGrid {...selection} emptyNoteText={emptyNotes.noImages} />
          ) : (
            <LibraryAttachmentsList {...selection} emptyNoteText={emptyNotes.noAttachments} />
          )
        }
      />
      <GlidingView translateY={noticeHeight && -(noticeHeight + ABOVE_NOTICE)} style={styles.foot}>
        <LinearGradient colors={[Colors.WHITE._OPACITY_00, Colors.WHITE._OPACITY_E5]} style={styles.strip}>
          <QNActionButton
            text={actionText}
            theme="primary alternative"
            size="large"
            CustomLeftElement={icon ? <Icon name={icon} color={Colors.WHITE._ONE} /> : null}
            customContainerStyle={styles.button}
            testID={_ACTION_BUTTON}
            onPress={onPressAction}
          />
        </LinearGradient>
      </GlidingView>
    </View>
  );
});

/**
 * The foot covers the lower end of the list, and box-none on both foot and strip lets touches
 * beside the button reach the rows underneath. Without it a band 140 points high would block taps
 * and scrolling.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  foot: {position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none'},
  strip: {height: 140, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none'},
  button: {width: '85%'},
});
