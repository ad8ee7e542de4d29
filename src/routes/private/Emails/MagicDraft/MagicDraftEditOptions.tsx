/*
 * Shows one row for each option of an edit and reports the tapped one as a pair of edit id and
 * option id. Each row's handler is wrapped by a hook that also gets the close function of the
 * sheet. The overlay itself is dismissed in onClose. An edit without options gives a sheet with
 * only its title.
 */
import {View} from 'react-native';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {SheetRow} from '@/src/app/Components/sheets/SheetRow';
import {useSinglePress} from '@/src/app/Components/sheets/useSinglePress';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import type {DraftEdit} from '@/stores/InquiryStore';

interface MagicDraftEditOptionsProps {
  componentId: string;
  data: {edit: DraftEdit; onPress(editId: string, optionId: string): void};
}

/**
 * Icon names that are accepted as they are. An option with another name gets the rewrite icon.
 */
const ICONS = ['smiley', 'shirt', 'message', 'arrow-right', 'sunglasses', 'tie'];

/**
 * "tie" stays "tie" and an unlisted "hat" becomes "rewrite". A missing key isn't replaced: the
 * result is undefined, so the row gets no icon name.
 */
const getEditOptionIcon = (key?: string) => key && (ICONS.includes(key) ? key : 'rewrite');

/** Lists the options for one way to rewrite a draft, such as the new tone. */
export function MagicDraftEditOptions({componentId, data: {edit, onPress}}: MagicDraftEditOptionsProps) {
  const {actionSheetRef, close} = useUltraActionSheet();
  // All rows share this one wrapper, so it can treat the presses on the sheet together.
  const answer = useSinglePress(close);

  return (
    <PagesActionSheet
      actionSheetRef={actionSheetRef}
      onClose={() => NavigationAdapter.dismissOverlay(componentId)}
      title={edit.text}
    >
      <View style={{paddingBottom: 24}}>
        {edit.options?.map(({optionId, text = '', icon}) => (
          <SheetRow
            key={optionId}
            item={{title: text, icon: getEditOptionIcon(icon)}}
            onPress={answer(() => onPress(edit.editId, optionId))}
          />
        ))}
      </View>
    </PagesActionSheet>
  );
}
