/*
 * Shows a template as a selectable row with its thumbnail, its title, its folder and, if there is
 * something to say, a line about the blocks it offers. The row's selected state, tap handler and
 * test ID go to `SelectedRow` unchanged. What a tap does is up to the caller: the chevron only
 * hints at a further page.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {EntityUINames} from '@/constants/EntityUINames';
import {SmartFilesUtil} from '@/core/SmartFilesUtil';
import {Icon} from '@/src/app/Components/images/Icon';
import {Thumbnail} from '@/src/app/Components/images/Thumbnail';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import type {ReusableTemplate} from './ReusableTemplate';
import {SelectedRow} from './SelectedRow';

interface ReusableSmartFileListItemProps {
  item: ReusableTemplate;
  /** The type of the block that the template would fill. */
  blockType: string;
  isSelected: boolean;
  /** Whether the template contains several blocks of this type. */
  isMultiple?: boolean;
  onPress(): void;
  testID?: string;
}

export function ReusableSmartFileListItem({item, blockType, isMultiple, ...row}: ReusableSmartFileListItemProps) {
  // May be empty. The second line is then left out, unless the template has several blocks and the
  // line is needed for the chevron. A template without a path, or with an empty one, shows the
  // general name for saved templates in the folder line instead.
  const info = SmartFilesUtil.getReusableTemplateInfoText(item, blockType);
  return (
    <SelectedRow {...row} title={item.title ?? ''} picture={<Thumbnail thumbnailData={item.thumbnail_image} />}>
      <View style={styles.line}>
        <Icon name="folder-16" color={Colors.GREY._TWO} />
        <PaperText numberOfLines={1} style={[Typography.body14, styles.text]}>
          {item.path || EntityUINames.SAVED_TEMPLATES_MANY_FIRST_CAPITAL}
        </PaperText>
      </View>
      {info || isMultiple ? (
        <View style={styles.line}>
          <PaperText numberOfLines={2} style={[Typography.body14, styles.text]}>
            {info}
          </PaperText>
          {isMultiple ? <Icon name="chevron-right-16" color={Colors.GREY._TWO} /> : null}
        </View>
      ) : null}
    </SelectedRow>
  );
}

/**
 * `flexShrink` makes a long text give way, so that the icon beside it stays within the row.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center', gap: 6},
  text: {flexShrink: 1, color: Colors.GREY._TWO},
});
