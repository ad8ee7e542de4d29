import {StyleSheet, View} from 'react-native';
import {SCREEN} from '@/constants/AppConstants/SCREEN';
import {Colors} from '@/constants/Colors';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';
import {QNText} from '@/src/app/Components/texts/QNText';

/** Confirms at the top of the screen that something was shared. */
export class Share extends BaseComponent<{message: string}> {
  render() {
    return (
      <View accessibilityRole="alert" accessibilityLiveRegion="assertive" style={styles.bar}>
        <View style={styles.line} />
        <QNText style={styles.text}>{this.props.message}</QNText>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    backgroundColor: Colors.WHITE._ONE,
    boxShadow: '0 4px 16px rgba(0, 18, 71, 0.16)',
  },
  line: {width: 4, height: SCREEN._IS_IPHONE_X ? 72 : 44, backgroundColor: Colors.GREEN._ONE},
  text: {
    flex: 1,
    marginLeft: 16,
    marginTop: SCREEN._IS_IPHONE_X ? 28 : 0,
    fontSize: 16,
    lineHeight: 22,
    color: Colors.BLACK._TWO,
  },
});
