/*
 * Shows a chat on the phone picture as a sequence set purely by delays: the stars, then the man
 * and his message, then the woman and hers. `Page` supplies the phone and the square in which the
 * places are measured, and its import registers the animations named here. The last movement ends
 * at 2200 + 1000 = 3200 ms, before `Carousel` turns the page at 5000 ms.
 */
import {WALKTHROUGH_IMAGE_RATIO as R} from '@/constants/AppConstants/WALKTHROUGH_IMAGE_RATIO';
import type {Easing} from '@/platform/animation/types';
import chatMan from '@/src/assets/illustrations/walkthrough-chat-man.svg';
import chatWoman from '@/src/assets/illustrations/walkthrough-chat-woman.svg';
import man from '@/src/assets/illustrations/walkthrough-man.svg';
import phone from '@/src/assets/illustrations/walkthrough-phone-communication.svg';
import stars from '@/src/assets/illustrations/walkthrough-stars.svg';
import woman from '@/src/assets/illustrations/walkthrough-woman.svg';
import {Page, Picture} from './Page';

/**
 * The control points of a straight line, so the growth has an even speed.
 */
const STEADY: Easing = [0, 0, 1, 1];
const growth = {animation: 'grow', duration: 300, easing: STEADY};
const bounce = {animation: 'bounceIn', duration: 1000};

/**
 * Each message starts 300 ms after its sender, while the sender still bounces. Its
 * `transformOrigin` is the lower corner on the sender's side, so it seems to grow out of that
 * person.
 */
export const CommunicationAnimation = () => (
  <Page headline={'Communicate with your\nclients on-the-go'} phone={phone}>
    <Picture source={stars} size={0.15} place={{left: 0.13 * R}} {...bounce} delay={700} />
    <Picture
      source={chatMan}
      size={0.33}
      place={{top: 0.25 * R, right: 0.17 * R, transformOrigin: 'bottom left'}}
      {...growth}
      delay={1500}
    />
    <Picture source={man} size={0.167} place={{top: 0.33 * R, left: 0.3 * R}} {...bounce} delay={1200} />
    <Picture
      source={chatWoman}
      size={0.33}
      place={{top: 0.51 * R, left: 0.17 * R, transformOrigin: 'bottom right'}}
      {...growth}
      delay={2500}
    />
    <Picture source={woman} size={0.167} place={{top: 0.58 * R, right: 0.3 * R}} {...bounce} delay={2200} />
  </Page>
);
