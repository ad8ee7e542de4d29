import {observer} from 'mobx-react-lite';
import {AnimatedProgressBar} from '@/src/app/Components/motion/AnimatedProgressBar';
import {rootStore} from '@/stores/rootStore';

export const RegistrationFlowProgressBar = observer(() => (
  <AnimatedProgressBar numOfSteps={5} currentStep={rootStore.alternateOnboardingStore.alternateOnboardingData.step} />
));
