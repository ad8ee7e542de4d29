/*
 * Draws a title above a sideways list of member cards, with placeholders during the load and a
 * short text if nobody was found. A tap on a card opens the profile and passes on `appPath`, which
 * names the strip for the analytics. The title and the text for an empty result are exported, so
 * the projects section of the same screen looks like the strips.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {FlatList, Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {nameOf, typeOf, workOf} from '@/controllers/Community/memberFacts';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import {Picture} from '@/platform/picture';
import {CommunityUserImage} from '@/src/app/Components/images/CommunityUserImage';
import {Shimmer} from '@/src/app/Components/motion/Shimmer';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {pictureTexts} from '../pictureTexts';
import {openMember} from './openMember';

/**
 * The placeholders and the cards share this size, so the content below doesn't jump when the
 * members arrive.
 */
const WIDTH = 220;
const HEIGHT = 123;

interface MemberStripProps {
  title: string;
  /**
   * Undefined and empty differ: an empty list shows "Nobody near you yet", and undefined shows
   * nothing below the title.
   */
  members?: readonly CommunityMember[];
  /**
   * Wins over `members`: while it is true, the placeholders show even if there are members.
   */
  isLoading: boolean;
  appPath: string;
}

/**
 * The order of the checks matters. A length of 0 and a missing list both fail the second check,
 * and the third one tells them apart.
 */
export const MemberStrip = ({title, members, isLoading, appPath}: MemberStripProps) => (
  <View>
    <SectionTitle text={title} isLoading={isLoading} />
    {isLoading ? (
      <View aria-hidden style={[styles.strip, styles.placeholders]}>
        <Shimmer width={WIDTH} height={HEIGHT} />
        <Shimmer width={WIDTH} height={HEIGHT} />
      </View>
    ) : members?.length ? (
      <FlatList
        horizontal
        data={members}
        keyExtractor={({id}) => id}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
        renderItem={({item}) => <MemberCard member={item} onPress={() => openMember(item.id, appPath)} />}
      />
    ) : members ? (
      <NothingNear text="Nobody near you yet" />
    ) : null}
  </View>
);

/**
 * The placeholder has the margins of the real title, and is hidden from screen readers.
 */
export const SectionTitle = ({text, isLoading}: {text: string; isLoading: boolean}) =>
  isLoading ? (
    <View aria-hidden style={styles.title}>
      <Shimmer width={220} height={22} />
    </View>
  ) : (
    <PaperText accessibilityRole="header" style={[Typography.title18, styles.title]}>
      {text}
    </PaperText>
  );

export const NothingNear = ({text}: {text: string}) => (
  <PaperText style={[Typography.body16, styles.nothing]}>{text}</PaperText>
);

/**
 * The texts lie on the picture, above a shade that gets darker towards the bottom. Without a
 * `network`, the second line stays empty.
 */
function MemberCard({member, onPress}: {member: CommunityMember; onPress(): void}) {
  // Only the height is requested, so the picture keeps its proportions. Without a work, the card
  // shows just the shade and the texts.
  const picture = workOf(member)?.scale().height(HEIGHT).autoFormat().highDpr().toUrl();
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({pressed}) => [styles.card, pressed && styles.pressed]}
    >
      {picture ? <Picture source={picture} width={WIDTH} height={HEIGHT} borderRadius={2} /> : null}
      <LinearGradient colors={['#00000000', '#000000bf']} style={[StyleSheet.absoluteFill, styles.shade]}>
        <CommunityUserImage user={member} imageWidth={26} isNoBorder />
        <View style={styles.texts}>
          <PaperText numberOfLines={1} style={[Typography.title16, pictureTexts.title]}>
            {nameOf(member)}
          </PaperText>
          <PaperText numberOfLines={1} style={[Typography.caption12, pictureTexts.line]}>
            {member.network && typeOf(member.network)}
          </PaperText>
        </View>
      </LinearGradient>
    </Pressable>
  );
}

/**
 * Two placeholders need 12 + 220 + 8 + 220 = 460, which is wider than many phones, so the row cuts
 * off what sticks out. The padding below the strip leaves room for the shadow of the cards.
 */
const styles = StyleSheet.create({
  title: {marginTop: 24, marginBottom: 12, marginHorizontal: 14},
  strip: {gap: 8, paddingHorizontal: 12, paddingBottom: 8},
  nothing: {marginHorizontal: 14, color: Colors.GREY._TWO},
  placeholders: {flexDirection: 'row', overflow: 'hidden'},
  card: {
    width: WIDTH,
    height: HEIGHT,
    borderRadius: 2,
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 3px 6px rgba(0, 0, 0, 0.25)',
  },
  pressed: {opacity: 0.6},
  shade: {flexDirection: 'row', alignItems: 'flex-end', gap: 10, padding: 12, borderRadius: 2},
  texts: {flex: 1},
});
