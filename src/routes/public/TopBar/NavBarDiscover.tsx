/*
 * Draws a pill that looks like a search field but is a plain button, which opens the search modal
 * through OpportunitiesViewController.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {OpportunitiesViewController} from '@/controllers/Community/OpportunitiesViewController';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export const NavBarDiscover = () => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel="Search 50k Creatives"
    onPress={() => void OpportunitiesViewController.showDiscoverSearchModal()}
    style={({pressed}) => [styles.area, pressed && styles.pressed]}
  >
    <View style={styles.pill}>
      <Icon name="search-16" color={Colors.GREY._TWO} />
      <PaperText style={[Typography.body16, styles.text]}>50k Creatives</PaperText>
    </View>
  </Pressable>
);

/**
 * The touchable area is 44 high and the visible pill 32, so a tap up to 6 above or below the pill
 * still counts. The press feedback sits on the area and so fades the whole pill.
 */
const styles = StyleSheet.create({
  area: {alignSelf: 'center', height: 44, justifyContent: 'center'},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 32,
    paddingHorizontal: 16,
    borderRadius: 16,
    backgroundColor: Colors.WHITE._OPACITY_90,
  },
  pressed: {opacity: 0.6},
  text: {color: Colors.GREY._TWO},
});
