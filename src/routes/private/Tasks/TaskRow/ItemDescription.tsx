/*
 * Shows the description of a task as its title, with a prefix for approvals and an italic
 * placeholder when there is no text.
 */
import {StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';

interface ItemDescriptionProps {
  description?: string;
  isApprovalTask: boolean;
}

/**
 * The default keeps the word "undefined" out of the approval text when a task has no description.
 */
export function ItemDescription({description = '', isApprovalTask}: ItemDescriptionProps) {
  const text = isApprovalTask ? `APPROVE: ${description}` : description;
  return (
    <PaperText style={[Typography.subtitle16, text ? styles.text : styles.untitled]}>
      {text || 'Untitled task'}
    </PaperText>
  );
}

const styles = StyleSheet.create({
  text: {fontWeight: '500'},
  untitled: {fontWeight: '400', fontStyle: 'italic', color: Colors.GREY._TWO},
});
