import {Component} from 'react';
import {View} from 'react-native';

/** Empty: developers try things here. Only debug builds have it. */
export class Playground extends Component<{color?: string}> {
  render() {
    return <View style={{flex: 1, backgroundColor: this.props.color}} />;
  }
}
