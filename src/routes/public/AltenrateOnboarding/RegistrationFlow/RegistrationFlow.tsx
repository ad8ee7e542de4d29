import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/constants/Colors';
import {PagerCarousel} from '@/src/app/Components/pages/PagerCarousel';
import {CompanyName} from './CompanyName';
import {FillIndustry} from './FillIndustry';
import {HDYHAU} from './HDYHAU';
import {IntentQuestion} from './IntentQuestion';
import {Registration} from './Registration';
import {useRegistrationFlowViewController} from './useRegistrationFlowViewController';

/** The sign-up, with one question on each page. The last page creates the account. */
export const RegistrationFlow = observer(function RegistrationFlow({componentId}: {componentId: string}) {
  const {step, answer} = useRegistrationFlowViewController(componentId);
  return (
    <PagerCarousel isFilled position={step - 1} style={styles.pager}>
      {[
        <IntentQuestion key="intent" answer={answer} />,
        <FillIndustry key="industry" answer={answer} />,
        <HDYHAU key="heard" isShown={step === 3} answer={answer} />,
        <CompanyName key="name" isShown={step === 4} answer={answer} />,
        <Registration key="account" componentId={componentId} />,
      ].map(page => (
        <View key={page.key} style={styles.page}>
          {page}
        </View>
      ))}
    </PagerCarousel>
  );
});

const styles = StyleSheet.create({
  pager: {flex: 1, backgroundColor: Colors.WHITE._THREE},
  page: {flex: 1},
});
