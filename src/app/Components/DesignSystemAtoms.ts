export {QNActionButton} from './QNActionButton';
export {Typography} from './Typography';
