/*
 * Builds up the invoice page over the phone picture by staggered delays: stars, check, invoice,
 * coins. The coins come last and end at 3000 + 1500 = 4500 ms, so a longer delay or duration would
 * soon run into the page turn of `Carousel` at 5000 ms.
 */
import {WALKTHROUGH_IMAGE_RATIO as R} from '@/constants/AppConstants/WALKTHROUGH_IMAGE_RATIO';
import check from '@/src/assets/illustrations/walkthrough-check.svg';
import coins from '@/src/assets/illustrations/walkthrough-coins.svg';
import invoice from '@/src/assets/illustrations/walkthrough-invoice.svg';
import phone from '@/src/assets/illustrations/walkthrough-phone-invoice.svg';
import stars from '@/src/assets/illustrations/walkthrough-stars.svg';
import {Page, Picture} from './Page';

/**
 * The check slides in from the left and the invoice from the right. Later pictures are drawn over
 * earlier ones, so the order here also decides what covers what.
 */
export const InvoiceAnimation = () => (
  <Page headline={'Send your client an invoice\nand get paid 3x faster'} phone={phone}>
    <Picture source={stars} size={0.15} place={{left: 0.13 * R}} animation="bounceIn" duration={1000} delay={700} />
    <Picture source={check} size={0.18} place={{top: 0.25 * R, right: 0.05 * R}} animation="fadeInLeft" delay={1200} />
    <Picture source={invoice} size={0.5} place={{top: 0.4 * R, left: 0.07 * R}} animation="fadeInRight" delay={2000} />
    <Picture
      source={coins}
      size={0.33}
      place={{top: 0.68 * R, right: 0}}
      animation="bounceIn"
      duration={1500}
      delay={3000}
    />
  </Page>
);
