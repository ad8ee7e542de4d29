import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
import {Icon} from '@/src/app/Components/images/Icon';
import {OnboardingTitleAndSubtitle} from '../../RegistrationFlow/OnboardingTitleAndSubtitle';

export interface Action {
  text: string;
  icon?: string;
  testID: string;
  onPress(): void;
}

interface ActionPageProps {
  title: string;
  subtitle: string;
  /** The first action is the one that most members choose. It's shown as the main button. */
  actions: Action[];
  minHeight: number;
}

export const ActionPage = ({title, subtitle, actions, minHeight}: ActionPageProps) => (
  <View style={[styles.page, {minHeight}]}>
    <OnboardingTitleAndSubtitle titleText={title} subTitleText={subtitle} style={styles.title} />
    {actions.map(({text, icon, testID, onPress}, index) => {
      const isFirst = index === 0;
      const color = isFirst ? Colors.WHITE._ONE : Colors.BLACK._TWO;
      return (
        <QNActionButton
          key={text}
          size="large"
          theme={isFirst ? 'primary alternative' : 'tertiary'}
          text={text}
          testID={testID}
          CustomLeftElement={icon && <Icon name={icon} color={color} />}
          onPress={onPress}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  page: {gap: 10, paddingHorizontal: 16},
  title: {flexGrow: 1, paddingTop: 0, paddingBottom: 6, paddingHorizontal: 0},
});
