/*
 * Draws the writer of a post or a reply as a row with picture, name, business and the age of the
 * text, and opens their profile on a tap. The member is looked up by id in a shared controller; if
 * they are absent, an effect requests them, and the observer draws the row when the lookup starts
 * to return them.
 */
import {observer} from 'mobx-react-lite';
import {useEffect} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {publicNameOf} from '@/controllers/Community/memberFacts';
import {OpportunitiesUsersController} from '@/controllers/Community/OpportunitiesUsersController';
import {timeAgo} from '@/core/date/timeAgo';
import {QNAnalyticsController} from '@/core/QNAnalyticsController';
import {tryAndLog} from '@/core/tryAndLog';
import {CommunityUserImage} from '@/src/app/Components/images/CommunityUserImage';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {businessOf} from './postTexts';

/**
 * The page in the event is fixed, so taps in the list, in the full view and on a reply are
 * recorded alike.
 */
function openProfile(networkProfileId: string) {
  QNAnalyticsController.newTrackWithProperties('action', 'opp_avatar', {page: 'opportunities_screen'});
  DeepLinkingController.actionOnDeepLink({networkProfileId});
}

/** If the author isn't in the store, the row loads them, and shows nothing until then. */
export const MemberRow = observer(function MemberRow({userId, date}: {userId?: string; date?: Date}) {
  // The lookup has to happen during rendering, because MobX tracks only what an observer reads
  // while it draws.
  const member = OpportunitiesUsersController.getUserById(userId);
  // The effect depends on this boolean and not on the member, so a new object for the same member
  // doesn't run it again.
  const isMissing = !member;
  // Without a userId nothing is requested and the row stays empty. A failed request changes
  // neither dependency, so it isn't repeated until the row is mounted again or gets another id.
  // Each row asks for itself, even if two rows have the same absent writer.
  useEffect(() => {
    if (userId && isMissing) {
      void tryAndLog('Fetching the writer of a post', () => OpportunitiesUsersController.getUserPromise(userId));
    }
  }, [userId, isMissing]);
  if (!member) return null;

  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => openProfile(member.id)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <CommunityUserImage user={member} imageWidth={32} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <PaperText numberOfLines={1} style={[Typography.subtitle16, styles.name]}>
            {publicNameOf(member)}
          </PaperText>
          <PaperText style={[Typography.caption12, styles.grey]}>{date ? timeAgo(date) : ''}</PaperText>
        </View>
        <PaperText numberOfLines={1} style={[Typography.body14, styles.grey]}>
          {businessOf(member)}
        </PaperText>
      </View>
    </Pressable>
  );
});

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44, marginHorizontal: 14},
  pressed: {opacity: 0.6},
  texts: {flex: 1},
  line: {flexDirection: 'row', alignItems: 'baseline', gap: 12},
  name: {flex: 1},
  grey: {color: Colors.GREY._TWO},
});
