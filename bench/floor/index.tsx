import {registerRootComponent} from 'expo';
import {useState} from 'react';
import {Pressable, Text, TextInput, View} from 'react-native';

/** A minimal React Native app. The benchmarks compare Quillnest with it. */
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
