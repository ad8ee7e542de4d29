/*
 * Outlines the contact page with shimmering shapes while there is no contact to show yet. The
 * blocks follow the order of the real page: header, contact details, projects and notes. Sharing
 * the header's height lets the sections begin where the real content will.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Shimmer} from '@/src/app/Components/motion/Shimmer';
import {HEADER_HEIGHT} from './ClientWorkspaceHeader';

/**
 * The wrapper is announced as one progress bar labelled "Loading". The circle matches the header's
 * picture: 54 wide, with a radius of half that.
 */
export const LoadingView = () => (
  <View accessibilityRole="progressbar" accessibilityLabel="Loading" style={styles.page}>
    <View style={styles.header}>
      <Shimmer width={54} height={54} borderRadius={27} />
      <Shimmer width={180} height={22} />
    </View>
    <View style={styles.section}>
      <Shimmer width={110} height={20} />
      <Shimmer width={220} />
      <Shimmer width={150} />
    </View>
    <View style={styles.section}>
      <Shimmer width={90} height={20} />
      <ProjectOutline />
      <ProjectOutline />
    </View>
    <View style={styles.section}>
      <Shimmer width={120} height={20} />
      <Shimmer width={240} />
    </View>
  </View>
);

const ProjectOutline = () => (
  <View style={styles.project}>
    <Shimmer width={40} height={40} />
    <View style={styles.texts}>
      <Shimmer width={160} />
      <Shimmer width={90} height={12} />
    </View>
  </View>
);

/**
 * The negative margin narrows the section's gap of 20 to 8 between the two project outlines, while
 * the lines of text keep the full 20.
 */
const styles = StyleSheet.create({
  page: {flex: 1, overflow: 'hidden', backgroundColor: Colors.WHITE._ONE},
  header: {height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center', gap: 10, paddingTop: 24},
  section: {gap: 20, paddingTop: 36, paddingHorizontal: 16},
  project: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: 64,
    paddingHorizontal: 12,
    marginBottom: -12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.GREY._ONE,
  },
  texts: {gap: 8},
});
