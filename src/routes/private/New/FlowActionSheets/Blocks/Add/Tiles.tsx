import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

export interface Tile {
  name: string;
  type: string;
  image: string;
  /** Whether the client has to do something in this block or page, such as sign or pay. */
  isAction: boolean;
}

interface TilesActionSheetProps<Kind extends Tile> {
  title: string;
  tiles: readonly Kind[];
  /** These tiles look disabled, but still call `onPress`, which explains why they aren't available. */
  disabledTypes?: readonly string[];
  /** The sheet closes at the same time. */
  onPress(tile: Kind): void;
  onClose(): void;
}

/** A sheet with the blocks or pages that can be added to a file, three in a row. Only the first tap counts. */
export function TilesActionSheet<Kind extends Tile>({
  title,
  tiles,
  disabledTypes = [],
  onPress,
  onClose,
}: TilesActionSheetProps<Kind>) {
  const {actionSheetRef, close} = useUltraActionSheet();
  const answer = useSinglePress(close);
  return (
    <PagesActionSheet actionSheetRef={actionSheetRef} title={title} onClose={onClose}>
      <View style={styles.grid}>
        {tiles.map(tile => (
          <RowItem
            key={tile.type}
            item={tile}
            isDisabled={disabledTypes.includes(tile.type)}
            onPress={answer(() => onPress(tile))}
          />
        ))}
      </View>
    </PagesActionSheet>
  );
}

interface RowItemProps {
  item: Tile;
  isDisabled: boolean;
  onPress(): void;
}

function RowItem({item: {name, image, isAction}, isDisabled, onPress}: RowItemProps) {
  const isTinted = isAction && !isDisabled;
  return (
    <Pressable accessibilityRole="button" accessibilityLabel={name} onPress={onPress} style={styles.place}>
      {({pressed}) => (
        <View
          style={[
            styles.card,
            isAction ? styles.action : styles.plain,
            isDisabled && styles.disabled,
            pressed && styles.pressed,
          ]}
        >
          <Icon name={image} size={28} color={isTinted ? Colors.BLUE._THREE : Colors.GREY._TWO} />
          <PaperText numberOfLines={1} style={[Typography.body14, isDisabled && {color: Colors.GREY._TWO}]}>
            {name}
          </PaperText>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 8, paddingBottom: 20},
  place: {width: '33.33%', padding: 6},
  card: {alignItems: 'center', justifyContent: 'center', gap: 8, height: 96, borderRadius: 6},
  plain: {backgroundColor: Colors.WHITE._ONE, boxShadow: '0 2px 8px rgba(0, 18, 71, 0.12)'},
  action: {backgroundColor: Colors.BLUE._THREE_OPACITY_08},
  disabled: {backgroundColor: Colors.GREY._ONE, opacity: 0.5},
  pressed: {opacity: 0.6},
});
