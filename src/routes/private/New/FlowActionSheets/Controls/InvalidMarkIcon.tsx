import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';

interface InvalidMarkIconProps {
  isValid?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Stands beside what must be completed before the file can go out. */
export const InvalidMarkIcon = ({isValid, containerStyle}: InvalidMarkIconProps) =>
  isValid ? null : (
    <View style={[styles.mark, containerStyle]}>
      <Icon name="warning" size={20} color={Colors._QUILLNEST_RED} accessibilityLabel="Incomplete" />
    </View>
  );

const styles = StyleSheet.create({mark: {borderRadius: 2}});
