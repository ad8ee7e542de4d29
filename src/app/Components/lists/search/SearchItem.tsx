/*
 * Draws one row of search results: a picture, a title with an optional line of details, and a
 * status badge. The whole row is a button that hands its `result` back through `onPress`, so it
 * holds no state and doesn't know what a tap leads to. The picture and the badge are each chosen
 * from the same `result`, and nothing is drawn in their place if their type isn't handled here.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {SEARCH} from '@/constants/AppConstants/SEARCH';
import {Colors} from '@/constants/Colors';
import type {SearchRow} from '@/controllers/Search/searchRows';
import {CloudinaryImage} from '@/core/CloudinaryImage';
import {Picture} from '@/platform/picture';
import {FileStatusView} from '@/src/app/Components/domain/FileStatusView';
import {FlowStatusView} from '@/src/app/Components/domain/FlowStatusView';
import {Icon} from '@/src/app/Components/images/Icon';
import {Thumbnail} from '@/src/app/Components/images/Thumbnail';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

const {IMAGE_TYPES, BADGE_TYPES, SEARCH_RESULTS} = SEARCH;
const {FLOW} = SEARCH_RESULTS.TYPES;

interface SearchItemProps {
  result: SearchRow;
  onPress(result: SearchRow): void;
}

export function SearchItem({result, onPress}: SearchItemProps) {
  const {title, detailsField_1: first, detailsField_2: second} = result.display;
  // Missing or empty fields are dropped before joining, so that no separator is left over. "Ann"
  // and `FLOW` give "Ann • Smart file", and a lone second field gives just its own text. If both
  // are missing, the string is empty and the second line isn't drawn.
  const details = [first, second === FLOW ? 'Smart file' : second].filter(Boolean).join(' • ');

  return (
    <Pressable
      accessibilityRole="button"
      onPress={() => onPress(result)}
      style={({pressed}) => [styles.row, pressed && styles.pressed]}
    >
      <LeadingImage result={result} />
      <View style={styles.texts}>
        <PaperText numberOfLines={1} style={Typography.emphasis16}>
          {title}
        </PaperText>
        {details ? (
          <PaperText numberOfLines={1} style={[Typography.body14, styles.details]}>
            {details}
          </PaperText>
        ) : null}
      </View>
      <Badge result={result} />
    </Pressable>
  );
}

const SIZE = 38;
const EMPTY_PICTURE = 'empty_default_image';

/**
 * Asks for the picture at the size of the row and for dense screens. If no URL results, the
 * address is used as it is.
 */
const smallPicture = (address: string) =>
  new CloudinaryImage(undefined, address).fill().width(SIZE).height(SIZE).highDpr().toUrl() ?? address;

function LeadingImage({result}: {result: SearchRow}) {
  // Decided by the type of the row, before `display.image` is read. An image given there has no
  // effect for flows.
  if (result.type === FLOW) {
    return <Thumbnail thumbnailData={result.thumbnailImage} customStyle={styles.picture} />;
  }
  // Without an image, `type` is undefined and the `default` case leaves out the picture, so the
  // texts move to the left.
  const {type, resource = '', initials} = result.display.image ?? {};
  switch (type) {
    case IMAGE_TYPES.URL:
      return <Picture source={smallPicture(resource)} width={SIZE} height={SIZE} borderRadius={5} />;
    case IMAGE_TYPES.CONTACT: {
      // An address of the default picture counts as no picture, just like an empty one.
      // `UserImage` then gets only the initials.
      const hasPicture = resource && !resource.includes(EMPTY_PICTURE);
      const image = hasPicture ? {uri: smallPicture(resource)} : undefined;
      return <UserImage disabled displayWidth={SIZE} image={image} initials={initials} />;
    }
    case IMAGE_TYPES.SVG:
      return (
        <View style={[styles.picture, styles.icon]}>
          <Icon name={resource} color={Colors.GREY._TWO} />
        </View>
      );
    default:
      return null;
  }
}

function Badge({result}: {result: SearchRow}) {
  const {type, text} = result.display.label ?? {};
  if (type === BADGE_TYPES.FILE_STATUS) return <FileStatusView fileState={text} style={styles.badge} />;
  if (type !== BADGE_TYPES.FLOW_STATUS) return null;
  // The expiry is a field of the row and not of its label, so it is added here.
  return <FlowStatusView flow={{status: text, expired: result.isExpired}} />;
}

/**
 * The picture of 38 with 9 above and below gives exactly the minimum height of 56. Larger texts
 * can make the row taller.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, paddingVertical: 9, paddingHorizontal: 14},
  pressed: {backgroundColor: Colors.WHITE._THREE},
  picture: {width: SIZE, height: SIZE, marginRight: 0, borderRadius: 5},
  icon: {alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.GREY._ONE},
  texts: {flex: 1},
  details: {color: Colors.GREY._TWO},
  badge: {alignSelf: 'center'},
});
