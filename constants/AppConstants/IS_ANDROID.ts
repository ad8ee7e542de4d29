export {IS_ANDROID} from '@/platform/device';
