import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import type {EventOf} from '@/core/AppEvents';
import {BaseComponent} from '@/src/app/Components/screens/BaseComponent';
import {QNText} from '@/src/app/Components/texts/QNText';

interface DynamicColorTextProps {
  /** Emitted with the length of the text when the member types. */
  event: EventOf<number>;
  limiters?: {maxLength: number; becomeVisible: number; redZone: number};
  colors: {goodColor: string; badColor: string};
  style?: StyleProp<TextStyle>;
}

/** Shows in the top bar how many characters are left, but only if there are few. */
export class DynamicColorText extends BaseComponent<DynamicColorTextProps, {textLength?: number}> {
  state: {textLength?: number} = {};

  componentDidMount() {
    super.componentDidMount();
    this.addListener(this.props.event, textLength => this.setStateWrapper({textLength}));
  }

  render() {
    const {limiters, colors, style} = this.props;
    if (!limiters) return <View />;
    const remaining = limiters.maxLength - (this.state.textLength ?? 0);
    if (remaining >= limiters.becomeVisible) return <View />;

    const color = remaining < limiters.redZone ? colors.badColor : colors.goodColor;
    return <QNText style={[styles.count, {color}, style]}>{remaining}</QNText>;
  }
}

const styles = StyleSheet.create({count: {fontSize: 18, lineHeight: 22}});
