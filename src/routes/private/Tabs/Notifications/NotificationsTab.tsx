/*
 * Lays out the notifications tab: the list, the footer and the time tracker bar. The view
 * controller supplies the list's data, statuses and load functions, which are spread into
 * LoadedList as they are, so their names must match its props.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {isWidgetShown} from '@/controllers/SetupGuide/isWidgetShown';
import {TimeTrackerBar} from '@/src/app/Components/domain/TimeTrackerBar';
import {LoadedList} from '@/src/app/Components/lists/LoadedList';
import {TabFooter} from '@/src/routes/private/NewSetupGuide/TabFooter';
import {NotificationItem} from './NotificationItem';
import {NotificationsCenterEmptyView} from './NotificationsCenterEmptyView';
import {useNotificationsTabViewController} from './useNotificationsTabViewController';

/**
 * As an observer it renders again when store values read in here or in the hook change.
 */
export const NotificationsTab = observer(function NotificationsTab({componentId}: {componentId: string}) {
  const list = useNotificationsTabViewController(componentId);

  return (
    <View style={styles.screen}>
      <LoadedList
        {...list}
        canPull
        contentContainerStyle={isWidgetShown() && styles.overWidget}
        failureText="Notifications could not be loaded"
        empty={<NotificationsCenterEmptyView componentId={componentId} />}
        renderItem={({item}) => <NotificationItem notification={item} />}
      />
      <TabFooter />
      <TimeTrackerBar />
    </View>
  );
});

/**
 * The extra bottom padding lets the last rows scroll clear of the setup widget while that is
 * shown.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._ONE},
  overWidget: {paddingBottom: 140},
});
