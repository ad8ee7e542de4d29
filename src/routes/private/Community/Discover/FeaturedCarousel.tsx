/*
 * Shows one page for each featured member and turns the pages by itself. An effect sets a timer
 * for the current page. The turn changes `page`, which runs the effect again for the next one. The
 * parent owns `isPlaying`, so a tap asks it to stop through `onStop` before the profile opens.
 * With fewer than two members, a shaded box of the same height takes the place of the pages.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useEffect} from 'react';
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {companyAndPlace, companyTypeOf, publicNameOf, workOf} from '@/controllers/Community/memberFacts';
import type {CommunityMember} from '@/model/entities/CommunityMember';
import {isMotionReduced} from '@/platform/animation/isMotionReduced';
import {Picture} from '@/platform/picture';
import {CommunityUserImage} from '@/src/app/Components/images/CommunityUserImage';
import {useCarousel} from '@/src/app/Components/pages/useCarousel';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {pictureTexts} from '../pictureTexts';
import {openMember} from './openMember';

/**
 * Also used by the screen around it for the dark view, so both keep the same height.
 */
export const FEATURED_HEIGHT = SCREEN._IS_IPHONE_X ? 308 : 288;
/**
 * How long a page stays before it turns.
 */
const PAGE_MS = 5000;
/**
 * Black at about 30% at the top and 70% at the bottom, so the white texts stay readable on a
 * bright picture.
 */
const SHADES = ['#0000004d', '#000000b3'] as const;

interface FeaturedCarouselProps {
  members?: readonly CommunityMember[];
  isPlaying: boolean;
  onStop(): void;
}

/**
 * Members that aren't loaded yet count as an empty list. The default array is new in each render,
 * which does no harm because the effect depends on its length only.
 */
export function FeaturedCarousel({members = [], isPlaying, onStop}: FeaturedCarouselProps) {
  const {width, page, turnTo, scrollProps} = useCarousel();
  const isTurning = isPlaying && members.length > 1;

  useEffect(() => {
    // The pages don't turn by themselves if the device asks for less motion.
    if (!isTurning || isMotionReduced()) return;
    // The remainder leads from the last page to the first: with 3 members, page 2 gives (2 + 1) %
    // 3 = 0.
    const timer = setTimeout(() => turnTo((page + 1) % members.length), PAGE_MS);
    // Any change of page drops the old timer, so the new page gets its full 5 seconds.
    return () => clearTimeout(timer);
  }, [isTurning, page, members.length, turnTo]);

  // Has to stay below the hooks, because React needs the same hooks in each render.
  if (members.length < 2) return <LinearGradient colors={SHADES} style={styles.box} />;

  const open = ({id}: CommunityMember) => {
    onStop();
    openMember(id, 'top_users_carousel');
  };
  return (
    <View style={styles.box}>
      <ScrollView {...scrollProps} scrollEventThrottle={100}>
        {members.map(member => (
          <FeaturedPage key={member.id} member={member} width={width} onPress={() => open(member)} />
        ))}
      </ScrollView>
      <View aria-hidden style={styles.dots}>
        {members.map(({id}, index) => (
          <View key={id} style={[styles.dot, index === page && styles.current]} />
        ))}
      </View>
    </View>
  );
}

function FeaturedPage({member, width, onPress}: {member: CommunityMember; width: number; onPress(): void}) {
  // Cropped to the exact size of the page. A member without a work gets no picture, and the shades
  // lie on the black box.
  const fine = workOf(member)?.width(width).height(FEATURED_HEIGHT).fill().autoFormat().highDpr().toUrl();
  // A small, blurred version that fills the page until the fine one is there.
  const coarse = workOf(member)?.width(100).scale().blur(300).toUrl();
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={[styles.page, {width}]}>
      {fine ? <Picture source={fine} placeholder={coarse} width={width} height={FEATURED_HEIGHT} /> : null}
      <LinearGradient colors={SHADES} style={[StyleSheet.absoluteFill, styles.texts]}>
        <CommunityUserImage user={member} imageWidth={48} isNoBorder containerStyle={styles.face} />
        <PaperText numberOfLines={1} style={[Typography.emphasis22, pictureTexts.title]}>
          {publicNameOf(member)}
        </PaperText>
        <PaperText numberOfLines={1} style={[Typography.body14, pictureTexts.line]}>
          {companyAndPlace(member)}
        </PaperText>
        <PaperText numberOfLines={1} style={[Typography.body14, pictureTexts.line]}>
          {companyTypeOf(member)}
        </PaperText>
      </LinearGradient>
    </Pressable>
  );
}

/**
 * The dots ignore touches, so a tap on them reaches the page below. The current dot grows from 6
 * to 7.8 by a transform, which doesn't move the others.
 */
const styles = StyleSheet.create({
  box: {height: FEATURED_HEIGHT, backgroundColor: Colors.BLACK._ONE},
  page: {height: FEATURED_HEIGHT},
  texts: {paddingTop: 116, paddingHorizontal: 14},
  face: {alignSelf: 'flex-start', marginBottom: 8},
  dots: {position: 'absolute', left: 14, bottom: 25, flexDirection: 'row', gap: 6, pointerEvents: 'none'},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.WHITE._ONE, opacity: 0.3},
  current: {opacity: 1, transform: [{scale: 1.3}]},
});
