/*
 * Draws the feed card of an inquiry, which says either that a draft is ready to be sent or that a
 * new inquiry came in. The view controller hook supplies that choice, the name, the project date
 * and the press handler, so this component just turns them into text and layout. Guests see the
 * same words but can't open the card.
 */
import {observer} from 'mobx-react-lite';
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {formatWithPattern} from '@/core/date/formatWithPattern';
import {parseDate} from '@/core/date/parseDate';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {isGuestIn} from '../../isGuestIn';
import type {FeedItemProps} from '../FeedItemProps';
import {useFeedInquiryActivityItemViewController} from './useFeedInquiryActivityItemViewController';

export const FeedInquiryActivityItem = observer(function FeedInquiryActivityItem({
  feedItem,
  workspace,
}: Pick<FeedItemProps, 'feedItem' | 'workspace'>) {
  const {showAsAIAvailable, fullName, projectDate, openInquiry} = useFeedInquiryActivityItemViewController(
    feedItem,
    workspace,
  );
  // Turns off the press and removes the chevron, so the card doesn't look as if it leads
  // somewhere.
  const isGuest = isGuestIn(workspace.id);
  // A missing creation date is passed on as empty text. If no date comes back, the && in the last
  // line leaves the time out instead of formatting nothing.
  const createdAt = parseDate(feedItem.createdAt ?? '');

  return (
    <Pressable
      accessibilityRole="button"
      disabled={isGuest}
      onPress={openInquiry}
      style={({pressed}) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.row}>
        <Icon name={showAsAIAvailable ? 'draft' : 'lead-forms'} color={Colors.GREY._TWO} />
        <PaperText style={[Typography.body16, styles.text]}>
          {showAsAIAvailable
            ? `There’s an ${EntityUINames.AI_COMPOSER_FEATURE_NAME} draft ready & waiting to be sent${phrase('to', fullName)}. `
            : `New inquiry${phrase('from', fullName)}${phrase('for', projectDate)}.`}
          {showAsAIAvailable ? <PaperText style={styles.link}>Review draft</PaperText> : null}
        </PaperText>
        {isGuest ? null : <Icon name="chevron-right-16" color={Colors.GREY._EIGHT} />}
      </View>
      <PaperText style={[Typography.caption12, styles.time]}>
        {createdAt && formatWithPattern(createdAt, 'hh:mm A')}
      </PaperText>
    </Pressable>
  );
});

/**
 * Keeps the sentence whole when a detail is missing. The leading space belongs to the phrase:
 * phrase('from', 'Ann') gives " from Ann", and an absent or empty name gives "". With neither name
 * nor date the card reads "New inquiry." with no gap before the full stop.
 */
const phrase = (preposition: string, word?: string) => (word ? ` ${preposition} ${word}` : '');

const styles = StyleSheet.create({
  card: {
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderWidth: 1,
    borderColor: Colors.GREY._FOUR,
    borderRadius: 4,
    backgroundColor: Colors.WHITE._ONE,
  },
  pressed: {backgroundColor: Colors.WHITE._THREE},
  row: {flexDirection: 'row', alignItems: 'center', gap: 12},
  text: {flex: 1},
  link: {textDecorationLine: 'underline'},
  time: {marginTop: 4, marginLeft: 36, color: Colors.GREY._TWO},
});
