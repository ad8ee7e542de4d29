import {type Context, Hono} from 'hono';
import {bodyLimit} from 'hono/body-limit';
import {allEndpoints} from '../endpoints';
import type {ServerState} from '../ServerState';
import {addEndpoints, errorResponse} from './addEndpoints';
import {compressResponses} from './compressResponses';
import {notFound, tooLarge} from './HttpError';
import {refuseOtherSites} from './ownOrigin';
import {serveApp} from './serveApp';
import {addTestEndpoints} from './testEndpoints';

/** Room for a photo as large as a phone takes it. */
const MAX_BYTES = 32 * 1024 * 1024;

/** Whoever is still sending would not hear the answer. */
async function refuseLarge({req}: Context): Promise<never> {
  const {body} = req.raw;
  if (body && !body.locked) await body.pipeTo(new WritableStream());
  throw tooLarge();
}

type Options = {webFolder: string; isTest: boolean; reset: () => void};

/** Everything behind the one address: the API, the outside services and the browser build of the app. */
export function createApp(service: ServerState, {webFolder, isTest, reset}: Options) {
  const app = new Hono();
  app.onError(errorResponse);
  app.use(refuseOtherSites);
  for (const path of ['/api/*', '/app/*', '/flow/*']) app.use(path, compressResponses); // a project takes a tenth of the line
  app.use(bodyLimit({maxSize: MAX_BYTES, onError: refuseLarge}));
  if (isTest) addTestEndpoints(app, service, reset);
  for (const endpoints of allEndpoints) addEndpoints(app, service, endpoints);
  for (const path of ['/api/*', '/app/api/*']) {
    app.all(path, () => {
      throw notFound('This address');
    });
  }
  app.get('*', serveApp(webFolder));
  return app;
}
