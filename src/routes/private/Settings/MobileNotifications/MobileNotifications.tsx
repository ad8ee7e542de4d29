/*
 * Renders the push notification switches as titled groups of rows. The static table below is
 * mapped to rows, and each row reads its value and reports its change through the view controller
 * hook, so the component holds no state of its own. One permission flag from that hook disables
 * all the switches together.
 */
import {observer} from 'mobx-react-lite';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {MobileNotification} from '@/constants/MobileNotification';
import {SettingRowWithToggle} from '@/src/app/Components/fields/SettingRowWithToggle';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {SettingsGroupTitle} from '@/src/app/Components/texts/SettingsGroupTitle';
import {Typography} from '@/src/app/Components/texts/Typography';
import {
  type MobileNotificationsProps,
  useMobileNotificationsViewViewController,
} from './useMobileNotificationsViewViewController';

/**
 * The order here is the order on the screen. The titles of the groups and the group values of the
 * rows serve as React keys, so a title must not occur twice, nor a group value twice within one
 * list of rows. The group value is also what the hook uses to look up and change the setting. The
 * other properties of a row are spread onto SettingRowWithToggle, so a property added here reaches
 * it as a prop.
 */
const GROUPS = [
  {
    title: 'LEADS',
    rows: [
      {
        group: MobileNotification._NEW_INQUIRIES,
        title: 'Lead inquiries',
        body: 'New inquiries from your lead sources.',
      },
    ],
  },
  {
    title: 'PROJECTS',
    rows: [
      {
        group: MobileNotification._ACTIVITY_MESSAGES,
        title: 'Project-related messages',
        body: 'Know when a client sends a message.',
      },
      {
        group: MobileNotification._FILES,
        title: 'Activity in client files',
        body: 'Know a client viewed, signed, completed a file.',
      },
      {group: MobileNotification._PAYMENTS, title: 'New payments', body: 'Know a client made a payment.'},
      {
        group: MobileNotification._FINANCE,
        title: 'Quillnest debit card',
        body: 'Get expense updates when you use your card.',
      },
    ],
  },
  {
    title: 'OTHER',
    rows: [
      {
        group: MobileNotification._OPPORTUNITIES,
        title: 'Business opportunities',
        body: 'See new opportunities, for you and others.',
      },
      {
        group: MobileNotification._COMMUNITY_CONNECTIONS,
        title: 'Community connection requests',
        body: 'Know someone wants to connect.',
      },
    ],
  },
];

/**
 * The observer also tracks what isOn reads, because it is called while this component renders.
 * Without the wrapper, a change in an observable setting would not move the switches.
 */
export const MobileNotifications = observer(function MobileNotifications(props: MobileNotificationsProps) {
  const {isAllowed, isOn, onRowPress, onToggle} = useMobileNotificationsViewViewController(props);

  // A toggle sets nothing here. The switch shows its new position when a later render gets a new
  // value from isOn.
  return (
    <ScrollView style={styles.screen}>
      <PaperText style={[Typography.body16, styles.intro]}>Manage your real-time updates—for mobile only.</PaperText>
      {GROUPS.map(({title, rows}) => (
        <View key={title}>
          <SettingsGroupTitle text={title} />
          <View style={styles.rows}>
            {rows.map(({group, ...texts}) => (
              <SettingRowWithToggle
                key={group}
                {...texts}
                value={isOn(group)}
                disabled={!isAllowed}
                onClicked={onRowPress}
                onValueChange={value => onToggle(group, value)}
              />
            ))}
          </View>
        </View>
      ))}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  intro: {paddingTop: 16, paddingHorizontal: 14, color: Colors.GREY._TWO},
  rows: {backgroundColor: Colors.WHITE._ONE},
});
