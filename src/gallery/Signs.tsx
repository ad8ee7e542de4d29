/*
 * Draws each icon of both name lists in a grid with its name below, so an icon added to either
 * list appears here by itself.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {iconNames} from '@/src/assets/iconByName';
import {moreIconNames} from '@/src/assets/moreIconByName';
import {Section} from './Section';

/**
 * The name is the React key, so it has to be unique across the two lists together. Long names are
 * cut to one line to fit the cell's fixed height.
 */
export const Signs = () => (
  <Section name="Icons">
    <View style={styles.plate}>
      {[...iconNames, ...moreIconNames].map(name => (
        <View key={name} style={styles.cell}>
          <Icon name={name} />
          <PaperText numberOfLines={1} style={[Typography.caption10, {color: Colors.GREY._TWO}]}>
            {name}
          </PaperText>
        </View>
      ))}
    </View>
  </Section>
);

/**
 * A width of 20% puts five icons in a row.
 */
const styles = StyleSheet.create({
  plate: {flexDirection: 'row', flexWrap: 'wrap'},
  cell: {width: '20%', height: 56, alignItems: 'center', justifyContent: 'space-between', paddingBottom: 12},
});
