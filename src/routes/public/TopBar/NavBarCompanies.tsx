import {observer} from 'mobx-react-lite';
import {StyleSheet} from 'react-native';
import {IS_IPHONE} from '@/platform/device';
import {NavBarTitle} from './NavBarTitle';
import {useNavBarCompaniesViewController} from './useNavBarCompaniesViewController';

/** The title of the notifications for members with several companies. It shows the company that they belong to. */
export const NavBarCompanies = observer(function NavBarCompanies() {
  const {title, onPress} = useNavBarCompaniesViewController();
  return (
    <NavBarTitle
      text={title}
      accessibilityHint="Switches companies"
      onPress={onPress}
      style={IS_IPHONE ? undefined : styles.left}
    />
  );
});

const styles = StyleSheet.create({left: {alignSelf: 'flex-start', paddingHorizontal: 8}});
