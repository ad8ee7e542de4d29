/*
 * Shows one contact as a row to choose, with a picture and a one-line name. `ChoiceRow` receives
 * the selected and disabled states and the tap handler unchanged, so this component keeps no
 * state.
 */
import {StyleSheet} from 'react-native';
import type {NonRealmUser} from '@/model/entities/NonRealmUser';
import {UserImage} from '@/src/app/Components/images/UserImage';
import {ChoiceRow} from '@/src/app/Components/lists/ChoiceRow';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ContactListItemProps {
  item: NonRealmUser;
  isSelected: boolean;
  isDisabled?: boolean;
  /** Adds “(Me)” to the name. */
  isMe?: boolean;
  onPress(): void;
}

export const ContactListItem = ({item, isMe, ...row}: ContactListItemProps) => (
  <ChoiceRow {...row}>
    <UserImage disabled displayWidth={38} user={item} />
    <PaperText numberOfLines={1} style={[Typography.body16, styles.name]}>
      {item.fullName}
      {isMe ? ' (Me)' : ''}
    </PaperText>
  </ChoiceRow>
);

/**
 * The name takes the width that the picture leaves free.
 */
const styles = StyleSheet.create({name: {flex: 1}});
