/*
 * Lets 50 bank notes fall a single time, each shifted left by 50, half of its width.
 */
import {SvgImage} from '@/platform/svg';
import {FallingPieces} from '@/src/app/Components/motion/FallingPieces';
import bankNote from '@/src/assets/illustrations/bank-note.svg';

const SIZE = 100;

export const MoneyRain = () => (
  <FallingPieces
    count={50}
    duration={4000}
    isOnce
    renderPiece={() => <SvgImage source={bankNote} width={SIZE} height={SIZE} style={{marginLeft: -SIZE / 2}} />}
  />
);
