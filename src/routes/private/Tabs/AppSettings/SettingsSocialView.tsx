/*
 * Draws the row of social network buttons and the logo below it. Each button is made from an entry
 * of a list that pairs an icon and colour with a handler from the view controller hook.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {Icon} from '@/src/app/Components/images/Icon';
import {QNLogo} from '@/src/app/Components/images/QNLogo';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {useSettingsSocialViewController} from './useSettingsSocialViewController';

export function SettingsSocialView() {
  const {onFacebookTap, onTwitterTap, onInstagramTap} = useSettingsSocialViewController();
  // `name` is both the icon to draw and the React key, so it must be unique in the list. The
  // buttons show no text, so `label` is what a screen reader reads out. Another network needs an
  // entry here and a handler in the hook.
  const networks = [
    {name: 'facebook', label: 'Facebook', color: Colors.BLUE._FACEBOOK, onPress: onFacebookTap},
    {name: 'x', label: 'Twitter', color: Colors.SOCIAL._TWITTER, onPress: onTwitterTap},
    {name: 'instagram', label: 'Instagram', color: Colors.SOCIAL._INSTAGRAM, onPress: onInstagramTap},
  ];

  return (
    <View style={styles.block}>
      <PaperText style={[Typography.body14, styles.title]}>CONNECT WITH US</PaperText>
      <View style={styles.networks}>
        {networks.map(({name, label, color, onPress}) => (
          <Pressable
            key={name}
            accessibilityRole="button"
            accessibilityLabel={label}
            onPress={onPress}
            style={({pressed}) => [styles.network, pressed && styles.pressed]}
          >
            <Icon name={name} color={color} />
          </Pressable>
        ))}
      </View>
      <QNLogo />
    </View>
  );
}

/**
 * Each button is 44 by 44 points with the icon centred in it, so the touch area doesn't depend on
 * the size of the icon.
 */
const styles = StyleSheet.create({
  block: {alignItems: 'center', paddingTop: 32},
  title: {letterSpacing: 0.3, color: Colors.GREY._TWO},
  networks: {flexDirection: 'row', gap: 8, marginVertical: 8},
  network: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.6},
});
