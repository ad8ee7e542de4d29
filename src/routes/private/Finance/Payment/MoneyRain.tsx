import {Drawing} from '@/platform/drawing';
import {Falling} from '@/src/app/Components/motion/Falling';
import bankNote from '@/src/assets/illustrations/bank-note.svg';

const SIZE = 100;

/** Bank notes that fall over everything, once. */
export const MoneyRain = () => (
  <Falling
    count={50}
    duration={4000}
    isOnce
    renderPiece={() => <Drawing source={bankNote} width={SIZE} height={SIZE} style={{marginLeft: -SIZE / 2}} />}
  />
);
