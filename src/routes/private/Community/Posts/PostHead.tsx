/*
 * Draws the upper part of a post for both the card and the full view: type and budget, title, tags
 * and writer. The title arrives as a finished element, because the card makes it tappable and puts
 * a menu beside it, while the full view shows a plain header. The tags are worked out from the
 * post and the vendor types checked in the member's preferences. An inactive post is faded part by
 * part.
 */
import {observer} from 'mobx-react-lite';
import type {ReactNode} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {ISO_TYPES_MAP} from '@/constants/DomainConstants/ISO_TYPES_MAP';
import type {Opportunity} from '@/model/entities/Opportunity';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {MemberRow} from './MemberRow';
import {budgetText, type Tag, tagsOf} from './postTexts';

/**
 * Called while PostHead renders, so the observer also follows the preferences. A set built once
 * when the module loads would keep the choices of that moment.
 */
const followedTypes = () => new Set(rootStore.preferencesStore.checkedVendorTypes.map(({value}) => value));

/**
 * A "booked" tag never fades: its text style is chosen before isFaded is looked at. Its container
 * style also comes after "highlighted", so its border colour wins when both apply. Any other
 * highlighted tag on an inactive post is bold at half opacity.
 */
const TagView = ({tag: {kind, text, isHighlighted}, isFaded}: {tag: Tag; isFaded: boolean}) => (
  <View style={[styles.tag, isHighlighted && styles.highlighted, kind === 'booked' && styles.booked]}>
    {kind === 'place' ? <Icon name="pin-16" size={16} color={Colors.GREY._TWO} /> : null}
    <PaperText
      style={[
        Typography.body14,
        isHighlighted && styles.bold,
        kind === 'booked' ? styles.bookedText : isFaded && styles.faded,
      ]}
    >
      {text}
    </PaperText>
  </View>
);

export const PostHead = observer(function PostHead({post, title}: {post: Opportunity; title: ReactNode}) {
  // If the map has no entry for the type, the whole line is left out, and the budget with it.
  const type = ISO_TYPES_MAP[post.opportunityType ?? ''];
  const isFaded = !post.isOppActive();
  // The text of a tag serves as its React key below, so the texts within one post have to differ.
  const tags = tagsOf(post, followedTypes());

  // The title and the writer are faded separately. Opacity on a common parent would also dim the
  // type line and the "booked" tag, and a child can't undo it.
  return (
    <>
      {type ? (
        <View style={styles.type}>
          <PaperText style={[Typography.title16, {color: type.titleColor}]}>{type.title}</PaperText>
          <PaperText style={[Typography.title16, {color: type.titleColor}]}>{budgetText(post)}</PaperText>
        </View>
      ) : null}
      <View style={isFaded && styles.faded}>{title}</View>
      {tags.length ? (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          style={styles.tagRow}
          contentContainerStyle={styles.tags}
        >
          {tags.map(tag => (
            <TagView key={tag.text} tag={tag} isFaded={isFaded} />
          ))}
        </ScrollView>
      ) : null}
      <View style={isFaded && styles.faded}>
        <MemberRow userId={post.creatorId} date={post.createdAt} />
      </View>
    </>
  );
});

/**
 * flexGrow 0 keeps the horizontal tag list at the height of its tags; a ScrollView otherwise grows
 * into free space. The tag's radius of 15 is half its height of 30, which makes the ends round.
 */
const styles = StyleSheet.create({
  type: {flexDirection: 'row', justifyContent: 'space-between', gap: 12, marginHorizontal: 14, marginBottom: 10},
  faded: {opacity: 0.5},
  tagRow: {flexGrow: 0, marginVertical: 14},
  tags: {gap: 8, paddingHorizontal: 14},
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 30,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 15,
    borderColor: Colors.GREY._FOUR,
    backgroundColor: Colors.WHITE._ONE,
  },
  highlighted: {borderColor: Colors.BLACK._TWO},
  booked: {borderColor: Colors.PURPLE._ONE, backgroundColor: Colors.PURPLE._ONE},
  bold: {fontWeight: 'bold'},
  bookedText: {fontWeight: 'bold', color: Colors.WHITE._ONE},
});
