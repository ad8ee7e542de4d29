/*
 * Shows the default colors as pages of swatches that the member swipes sideways, with a row of
 * dots below. Tapping a swatch passes its color to the parent, which owns the selected value.
 * Tapping a dot only scrolls the list; the scroll events then update the active page, so swipes
 * and taps share one path.
 */
import {chunk} from 'es-toolkit/array/chunk';
import {useRef, useState} from 'react';
import {FlatList, Pressable, StyleSheet, useWindowDimensions, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {selectedState} from '@/src/app/Components/buttons/selectedState';
import {ColorItem, SWATCH} from './ColorItem';

/**
 * Eighteen colors make three rows of six. The first color of each group is the key of both its
 * page and its dot, so it must not start another group.
 */
const colorGroups = chunk(Colors.COLOR_PICKER._DEFAULT_COLORS, 18);

interface ColorPaletteProps {
  value: string;
  onValueChange(color: string): void;
}

export function ColorPalette({value, onValueChange}: ColorPaletteProps) {
  // A row has five gaps of 2 margins and two sides of nearly 2, hence the 14. At a width of 384,
  // the margin is (384 - 216) / 14 = 12: swatches and gaps take 216 + 120 = 336, and the sides 23
  // each. The 2 left over keep rounding from wrapping the sixth swatch.
  const {width} = useWindowDimensions();
  const list = useRef<FlatList<string[]>>(null);
  // Rounding the scroll offset switches the dot halfway: at a width of 390, an offset of 200
  // already gives page 1, counted from 0.
  const [activePage, setActivePage] = useState(0);
  // Six swatches fill a row.
  const margin = (width - 6 * SWATCH) / 14;

  return (
    <>
      <FlatList
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        initialNumToRender={1}
        data={colorGroups}
        keyExtractor={([first]) => first}
        getItemLayout={(_, index) => ({length: width, offset: width * index, index})}
        onScroll={({nativeEvent}) => setActivePage(Math.round(nativeEvent.contentOffset.x / width))}
        scrollEventThrottle={50}
        renderItem={({item: colors}) => (
          <View style={[styles.page, {width, paddingHorizontal: 2 * margin - 1, gap: 2 * margin}]}>
            {colors.map(color => (
              <ColorItem key={color} color={color} activeColor={value} onPress={onValueChange} />
            ))}
          </View>
        )}
      />
      <View style={styles.dots}>
        {colorGroups.map(([first], index) => (
          <Pressable
            key={first}
            accessibilityRole="button"
            accessibilityLabel={`Colors, page ${index + 1}`}
            {...selectedState(index === activePage)}
            onPress={() => list.current?.scrollToIndex({index})}
            style={styles.dotPlace}
          >
            <View style={[styles.dot, index === activePage && styles.filled]} />
          </Pressable>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  page: {flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 8},
  dots: {flexDirection: 'row', justifyContent: 'center'},
  dotPlace: {width: 24, height: 32, alignItems: 'center', justifyContent: 'center'},
  dot: {width: 6, height: 6, borderWidth: 1, borderRadius: 3, borderColor: Colors.BLACK._TWO},
  filled: {backgroundColor: Colors.BLACK._TWO},
});
