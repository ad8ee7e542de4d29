import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';

interface InvalidMarkIconProps {
  isValid?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Marks what the member has to complete before the file can be sent. */
export const InvalidMarkIcon = ({isValid, containerStyle}: InvalidMarkIconProps) =>
  isValid ? null : (
    <View style={[styles.mark, containerStyle]}>
      <Icon name="warning" size={20} color={Colors._QUILLNEST_RED} accessibilityLabel="Incomplete" />
    </View>
  );

const styles = StyleSheet.create({mark: {borderRadius: 2}});
