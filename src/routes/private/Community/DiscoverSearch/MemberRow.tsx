/*
 * Draws one search result: a pressable part with picture, name, company and place, and beside it a
 * button for the connection, if the status calls for one. The status is worked out once per render
 * and serves both the choice of button and the value reported to the parent on a tap.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {CONNECTION_STATUS} from '@/constants/DomainConstants/CONNECTION_STATUS';
import {typeAndPlace} from '@/controllers/Community/memberFacts';
import {OpportunitiesUsersController, type RecentProfile} from '@/controllers/Community/OpportunitiesUsersController';
import {profileIn} from '@/model/entities/CommunityMember';
import {CommunityUserImage} from '@/src/app/Components/images/CommunityUserImage';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ConnectionButton, type ConnectionLabel} from '../ConnectionButton';

/**
 * Statuses without an entry get no button, which is how the member's own row ends up without one.
 * An ignored request shows the same APPROVE button as an open one, so it can still be accepted.
 */
const LABELS: Record<string, ConnectionLabel> = {
  [CONNECTION_STATUS._REQUESTED]: {text: 'PENDING', look: 'plain'},
  [CONNECTION_STATUS._NOT_CONNECTED]: {text: 'CONNECT', look: 'outlined'},
  [CONNECTION_STATUS._APPROVE]: {text: 'APPROVE', look: 'filled'},
  [CONNECTION_STATUS._IGNORED]: {text: 'APPROVE', look: 'filled'},
};

interface MemberRowProps {
  /**
   * Goes whole to the controller for the status and for connecting, while the texts come from the
   * profile taken out of it.
   */
  member: RecentProfile;
  isSelf: boolean;
  /**
   * Receives the connection status at the time of the tap, which the search screen uses for
   * analytics.
   */
  onPress(status: string): void;
}

export const MemberRow = observer(function MemberRow({member, isSelf, onPress}: MemberRowProps) {
  const profile = profileIn(member);
  // The member's own row skips the controller, since nobody has a connection to themselves.
  const status = isSelf ? CONNECTION_STATUS._MYSELF : OpportunitiesUsersController.getConnectionStatus(member);
  // The Record type promises a label for any string, but the lookup gives undefined for statuses
  // that are not listed. The check before the button is therefore needed.
  const label = LABELS[status];

  // The connection button is a sibling of the pressable part, not a child, so tapping CONNECT does
  // not also open the profile.
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityRole="button"
        onPress={() => onPress(status)}
        style={({pressed}) => [styles.person, pressed && styles.pressed]}
      >
        <CommunityUserImage user={{id: member.id, network: profile}} imageWidth={48} />
        <View style={styles.texts}>
          <PaperText numberOfLines={1} style={Typography.title16}>
            {profile.fullName}
          </PaperText>
          <PaperText numberOfLines={1} style={[Typography.body14, styles.line]}>
            {profile.companyName}
          </PaperText>
          <PaperText numberOfLines={1} style={[Typography.body14, styles.line]}>
            {typeAndPlace(profile)}
          </PaperText>
        </View>
      </Pressable>
      {label ? (
        <ConnectionButton
          {...label}
          onPress={() => void OpportunitiesUsersController.connect(member, 'search_creatives')}
        />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 88, paddingHorizontal: 14},
  person: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12},
  pressed: {opacity: 0.6},
  texts: {flex: 1, gap: 2},
  line: {color: Colors.GREY._TWO},
});
