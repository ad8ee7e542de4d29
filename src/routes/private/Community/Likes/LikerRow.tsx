/*
 * Draws one member of the likes list: picture, name, company, type and place, with the connection
 * button at the end. The person area and the button are siblings, so pressing the button does not
 * also open the profile.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {DeepLinkingController} from '@/controllers/App/DeepLinkingController';
import {nameOf, typeAndPlace} from '@/controllers/Community/memberFacts';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import {CommunityUserImage} from '@/src/app/Components/images/CommunityUserImage';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ConnectionLabel} from './ConnectionLabel';

/**
 * The connection status is read inside ConnectionLabel, which is an observer, so the row itself
 * need not render again when it changes. Without a network, the company and place lines stay
 * empty.
 */
export const LikerRow = ({user}: {user: CommunityMember}) => (
  <View style={styles.row}>
    <Pressable
      accessibilityRole="button"
      onPress={() => DeepLinkingController.actionOnDeepLink({networkProfileId: user.id})}
      style={({pressed}) => [styles.person, pressed && styles.pressed]}
    >
      <CommunityUserImage user={user} userId={user.id} imageWidth={48} />
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={Typography.title16}>
          {nameOf(user)}
        </PaperText>
        <PaperText numberOfLines={1} style={[Typography.body14, styles.line]}>
          {user.network?.companyName}
        </PaperText>
        <PaperText numberOfLines={1} style={[Typography.body14, styles.line]}>
          {user.network && typeAndPlace(user.network)}
        </PaperText>
      </View>
    </Pressable>
    <ConnectionLabel user={user} />
  </View>
);

/**
 * person takes the width that the button leaves, or the full row when ConnectionLabel returns
 * null.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 88, paddingHorizontal: 14},
  person: {flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12},
  pressed: {opacity: 0.6},
  texts: {flex: 1, gap: 2},
  line: {color: Colors.GREY._TWO},
});
