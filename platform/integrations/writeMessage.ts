import {Navigation} from '../navigation';

const SCREEN = 'platform/writeMessage';

export interface MessageRequest {
  title: string;
  hint: string;
  /** The text of the button. */
  action: string;
  text?: string;
}

/** Resolves with undefined when the member closes the form without sending. */
export function writeMessage(request: MessageRequest) {
  Navigation.registerComponent(SCREEN, () => import('./MessageForm').then(module => module.MessageForm));
  return new Promise<string | undefined>(resolve => {
    const passProps = {request, onEnd: resolve};
    const options = {topBar: {visible: false}};
    Navigation.showModal({component: {name: SCREEN, passProps, options}}).catch(() => resolve(undefined));
  });
}
