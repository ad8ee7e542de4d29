import {Component} from 'react';
import {View} from 'react-native';

/** An empty screen in which developers can try things. Only debug builds have a tab for it. */
export class Playground extends Component<{color?: string}> {
  render() {
    return <View style={{flex: 1, backgroundColor: this.props.color}} />;
  }
}
