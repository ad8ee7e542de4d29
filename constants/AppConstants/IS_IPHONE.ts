export {IS_IPHONE} from '@/platform/device';
