export {QNActionButton} from '@/src/app/Components/buttons/QNActionButton';
export {Typography} from '@/src/app/Components/texts/Typography';
