import {Navigation} from '../navigation';

const SCREEN = 'platform/writeMessage';

export interface MessageRequest {
  title: string;
  hint: string;
  /** What the button says. */
  action: string;
  text?: string;
}

/** Lets the member write to somebody. Resolves with nothing when they would rather not. */
export function writeMessage(request: MessageRequest) {
  Navigation.registerComponent(SCREEN, () => import('./MessageForm').then(module => module.MessageForm));
  return new Promise<string | undefined>(resolve => {
    const passProps = {request, onEnd: resolve};
    const options = {topBar: {visible: false}};
    Navigation.showModal({component: {name: SCREEN, passProps, options}}).catch(() => resolve(undefined));
  });
}
