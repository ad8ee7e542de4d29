import {Animated, StyleSheet} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PaperText} from '@/src/app/Components/PaperText';
import {Typography} from '@/src/app/Components/Typography';
import {UserImage} from '@/src/app/Components/UserImage';

export const HEADER_HEIGHT = 200;
/** By so much it moves up, until only the close button's bar is left. */
const DISTANCE = 144;

interface ClientWorkspaceHeaderProps {
  name: string;
  company?: string | null;
  initials?: string;
  /** How far the page is scrolled. */
  offset: Animated.Value;
}

export function ClientWorkspaceHeader({name, company, initials, offset}: ClientWorkspaceHeaderProps) {
  const follow = (outputRange: [number, number], end = DISTANCE) =>
    offset.interpolate({inputRange: [0, end], outputRange, extrapolate: 'clamp'});

  return (
    <Animated.View style={[styles.header, {transform: [{translateY: follow([0, -DISTANCE])}]}]}>
      <Animated.View
        style={[styles.content, {opacity: follow([1, 0], 100), transform: [{scale: follow([1, 0.6], 100)}]}]}
      >
        <UserImage disabled displayWidth={54} initials={initials} />
        <PaperText accessibilityRole="header" numberOfLines={2} style={[Typography.display24, styles.name]}>
          {name}
        </PaperText>
        {company ? (
          <PaperText numberOfLines={1} style={[Typography.body16, styles.company]}>
            {company}
          </PaperText>
        ) : null}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: HEADER_HEIGHT,
    paddingTop: 24,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.GREY._ONE,
    backgroundColor: Colors.WHITE._ONE,
  },
  content: {alignItems: 'center', gap: 6, paddingHorizontal: 48},
  name: {lineHeight: 30, textAlign: 'center'},
  company: {color: Colors.GREY._TWO},
});
