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

/** Enough for the largest photos that phones take. */
const MAX_BYTES = 32 * 1024 * 1024;

/** Reads the rest of the body first, because a client that is still sending wouldn't receive the response. */
async function refuseLarge({req}: Context): Promise<never> {
  const {body} = req.raw;
  if (body && !body.locked) await body.pipeTo(new WritableStream());
  throw tooLarge();
}

type Options = {webFolder: string; isTest: boolean; reset: () => void};

/** Serves everything from one origin: the API, the stand-ins for outside services and the app's browser build. */
export function createApp(server: ServerState, {webFolder, isTest, reset}: Options) {
  const app = new Hono();
  app.onError(errorResponse);
  app.use(refuseOtherSites);
  // a compressed project has a tenth of its size
  for (const path of ['/api/*', '/app/*', '/flow/*']) app.use(path, compressResponses);
  app.use(bodyLimit({maxSize: MAX_BYTES, onError: refuseLarge}));
  if (isTest) addTestEndpoints(app, server, reset);
  for (const endpoints of allEndpoints) addEndpoints(app, server, endpoints);
  for (const path of ['/api/*', '/app/api/*']) {
    app.all(path, () => {
      throw notFound('This address');
    });
  }
  app.get('*', serveApp(webFolder));
  return app;
}
