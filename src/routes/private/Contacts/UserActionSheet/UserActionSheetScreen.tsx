/*
 * Draws the sheet with a person's contact details: header, rows, private notes and buttons, from
 * top to bottom. It keeps no state of its own, as the hook supplies the user, the rows and the
 * handlers. An undefined handler means that the action isn't available, and its button is then
 * left out.
 */
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {UserSheet} from '@/controllers/Contacts/userSheets';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {ContactInfoRow} from '@/src/app/Components/domain/ContactInfoRow';
import {ActionsUltraActionSheet} from '@/src/app/Components/sheets/ActionsUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {ListHeaderView} from './ListHeaderView';
import {useUserActionSheetViewController} from './useUserActionSheetViewController';

export interface UserActionSheetProps {
  componentId: string;
  /**
   * The hook passes this additional type on as the modalType of the sheet.
   */
  data: UserSheet & {type?: string};
}

/**
 * The accessibility label ends with the word Contact if both names are empty, whereas the visible
 * header falls back to the email. Rows are keyed by their text, so two rows of one person must not
 * have the same text.
 */
export function UserActionSheetScreen(props: UserActionSheetProps) {
  const {wrapperProps, user, rows, onEditPress, onDetailsPress, onRemovePress} =
    useUserActionSheetViewController(props);

  return (
    <ActionsUltraActionSheet {...wrapperProps} accessibilityLabel={user.name || user.fullName || 'Contact'}>
      <View style={styles.content}>
        <ListHeaderView user={user} onEditPress={onEditPress} />
        {rows.map(row => (
          <ContactInfoRow key={row.text} {...row} />
        ))}
        {user.notes ? (
          <View style={styles.notes}>
            <PaperText style={[Typography.emphasis14, styles.grey]}>
              Private notes (Only you & team members can see this)
            </PaperText>
            <PaperText selectable style={Typography.body16}>
              {user.notes}
            </PaperText>
          </View>
        ) : null}
        <View style={styles.buttons}>
          {onDetailsPress ? <QNActionButton text="SEE MORE DETAILS" size="large" onPress={onDetailsPress} /> : null}
          {onRemovePress ? (
            <QNActionButton
              text="REMOVE FROM PROJECT"
              size="large"
              theme="secondary destructive"
              onPress={onRemovePress}
            />
          ) : null}
        </View>
      </View>
    </ActionsUltraActionSheet>
  );
}

/**
 * The gaps only separate children that are rendered, so hidden notes take no space. The container
 * of the buttons is rendered even without buttons and keeps its top margin.
 */
const styles = StyleSheet.create({
  content: {paddingHorizontal: 16, paddingBottom: 24, gap: 4},
  buttons: {gap: 12, marginTop: 8},
  notes: {gap: 6, paddingVertical: 16},
  grey: {color: Colors.GREY._TWO},
});
