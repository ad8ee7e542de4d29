/*
 * Turns a table of route templates into functions with the same keys, each of which fills in its
 * template and returns the path or URL. A call splits the template at the question mark, replaces
 * the `:` segments with the leading arguments, and takes one remaining argument as the query
 * values. A new entry in a table gets its builder without further code.
 */
import {Log} from './Log';

type Values = Record<string, unknown>;

/** Paths of the web app. `:` marks a parameter, and the names after the question mark are query parameters. */
const APP_ROUTES = {
  pipeline: 'app/pipeline',
  workspaceFile: 'app/workspace_file/:file_id?preview',
  networkUserMyProfile: 'app/community/profile',
  networkUserEditOwnProfile: 'app/community/profile/edit',
  networkUserOtherProfile: 'app/community/profile/:user_id',
  networkProject: 'app/community/project/:network_project_id',
  createNetworkProject: 'app/community/project/create',
  opportunities: 'app/community?opportunity_id&opportunity_ids',
};

/**
 * These have no parameters. A segment such as "fb:" ends with a colon rather than starting with
 * one, so splitting and joining returns the address unchanged.
 */
const OUTSIDE_ROUTES = {
  extQNFacebookPageDeepLink: 'fb://page/100000000000001',
  extQNFacebookCommunityDeepLinkIOS: 'fb://profile/100000000000002',
  extQNFacebookCommunityDeepLinkAndroid: 'fb://group/100000000000002',
  extQNFacebookCommunity: 'https://community.quillnest.example',
  extQNTwitter: 'https://twitter.quillnest.example',
  extQNInstagram: 'https://instagram.quillnest.example',
  extQNHomePage: 'https://www.quillnest.example',
};

export const WEB_ROUTES = {...APP_ROUTES, ...OUTSIDE_ROUTES};

/**
 * Keeps the order of the template and skips falsy values, so `{opportunity_id: 'a'}` gives
 * "?opportunity_id=a" and an empty object gives no question mark.
 */
function query(keys: string, values: Values) {
  const pairs = keys
    .split('&')
    .filter(key => values[key])
    .map(key => `${key}=${values[key]}`);
  return pairs.length ? `?${pairs.join('&')}` : '';
}

const isParameter = (segment: string) => segment.startsWith(':');

/**
 * Returns a function that takes the parameters of the path in their order, and then an object with the query
 * parameters.
 */
const builderOf =
  (template: string) =>
  (...values: (string | Values)[]) => {
    const [path, queryKeys] = template.split('?');
    const segments = path.split('/');
    if (values.length < segments.filter(isParameter).length) return undefined;

    const rest = [...values];
    // Each `shift` takes the next path value, so this must run before `rest.length` is read below:
    // what is left then can only be the query object.
    const filled = segments.map(segment => (isParameter(segment) ? encodeURIComponent(`${rest.shift()}`) : segment));
    const url = filled.join('/') + (queryKeys && rest.length === 1 ? query(queryKeys, rest[0] as Values) : '');
    Log.log('Web url: ', url);
    return url;
  };

export const WebRoutes = Object.fromEntries(
  Object.entries(WEB_ROUTES).map(([key, template]) => [key, builderOf(template)]),
) as Record<keyof typeof WEB_ROUTES, ReturnType<typeof builderOf>>;
