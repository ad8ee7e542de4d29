/*
 * Draws the top of a person's sheet: the name, an EDIT button if a handler is given, and a line
 * about the company. Parts without data are left out instead of leaving an empty line.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import type {PresetUser} from '@/controllers/Contacts/userSheets';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ListHeaderViewProps {
  user: PresetUser;
  /** Missing if the member may not edit this person's details. */
  onEditPress?(): void;
}

/**
 * The name is chosen with ||, so an empty string also falls through to the full name and then to
 * the email.
 */
export function ListHeaderView({user, onEditPress}: ListHeaderViewProps) {
  // Without a company both values are undefined and the second line disappears. Name A with type
  // Florist shows A - Florist, and name A alone shows just A, because empty parts are filtered out
  // before joining.
  const {companyName, companyTypeName} = user.company ?? {};

  return (
    <View style={styles.header}>
      <View style={styles.line}>
        <PaperText accessibilityRole="header" numberOfLines={1} style={[Typography.display24, styles.name]}>
          {user.name || user.fullName || user.email}
        </PaperText>
        {onEditPress ? (
          <Pressable
            accessibilityRole="button"
            onPress={onEditPress}
            style={({pressed}) => [styles.edit, pressed && styles.pressed]}
          >
            <PaperText style={[Typography.title14, styles.editLabel]}>EDIT</PaperText>
          </Pressable>
        ) : null}
      </View>
      {companyName || companyTypeName ? (
        <PaperText numberOfLines={1} style={[Typography.body16, styles.company]}>
          {[companyName, companyTypeName].filter(Boolean).join(' - ')}
        </PaperText>
      ) : null}
    </View>
  );
}

/**
 * The name may shrink, so a long one is cut to its single line and doesn't push EDIT out of the
 * row.
 */
const styles = StyleSheet.create({
  header: {marginBottom: 8},
  line: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  name: {flexShrink: 1, lineHeight: 30},
  edit: {height: 44, paddingLeft: 16, justifyContent: 'center'},
  pressed: {opacity: 0.6},
  editLabel: {letterSpacing: 0.3, color: Colors.BLUE._THREE},
  company: {color: Colors.GREY._TWO},
});
