import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {SvgImage} from '@/platform/svg';
import thumbnail from '@/src/assets/moreIcons/page-thumbnail.svg';

/** The same small picture for every page in a list. */
export const PageThumbnail = () => (
  <SvgImage source={thumbnail} width={54} height={38} color={Colors.GREY._FOUR} style={styles.page} />
);

const styles = StyleSheet.create({page: {borderRadius: 3, boxShadow: '0 1px 4px rgba(0, 18, 71, 0.16)'}});
