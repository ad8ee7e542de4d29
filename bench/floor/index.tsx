import {registerRootComponent} from 'expo';
import {useState} from 'react';
import {Pressable, Text, TextInput, View} from 'react-native';

/** The least that an app of this framework can be: what ours is measured against. */
function Floor() {
  const [count, setCount] = useState(0);
  return (
    <View style={{padding: 100}}>
      <Text>Pressed {count} times</Text>
      <Pressable accessibilityRole="button" onPress={() => setCount(count + 1)}>
        <Text>Log in</Text>
      </Pressable>
      {count > 0 && <TextInput accessibilityLabel="Email" />}
    </View>
  );
}

registerRootComponent(Floor);
