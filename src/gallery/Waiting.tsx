import {NewBrandLoader} from '@/src/app/Components/NewBrandLoader';
import {ProgressCircle} from '@/src/app/Components/ProgressCircle';
import {Ring} from '@/src/app/Components/Ring';
import {Row, Section} from './Section';

export const Waiting = () => (
  <Section name="Waiting">
    <Row>
      <NewBrandLoader />
      <Ring />
      <Ring size={14} />
      <ProgressCircle progress={0.4} color="#5E30E3" showsText />
    </Row>
  </Section>
);
