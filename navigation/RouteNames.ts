export {PrivateRoutes} from './PrivateRoutes';
export {PublicRoutes} from './PublicRoutes';
