/*
 * Gives the rows of the details list a common frame: the same padding and background, with an
 * optional title line above whatever content the caller passes in.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {DetailsTitle} from '@/controllers/Projects/ProjectDetailsSection';
import {TitleView} from './TitleView';

interface SectionListItemViewProps {
  /**
   * When this is missing, the children move up and no empty title line is left.
   */
  titleObj?: DetailsTitle;
  children: ReactNode;
}

export const SectionListItemView = ({titleObj, children}: SectionListItemViewProps) => (
  <View style={styles.row}>
    {titleObj ? <TitleView titleObj={titleObj} /> : null}
    {children}
  </View>
);

const styles = StyleSheet.create({row: {paddingTop: 20, paddingHorizontal: 15, backgroundColor: Colors.WHITE._ONE}});
