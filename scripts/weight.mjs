import {buildWeb} from './lib/buildWeb.mjs';
import {tellWeight} from './lib/checkWeight.mjs';
import {install} from './lib/install.mjs';

// `npm run weight` lists the screens, `npm run weight -- ProjectScreenView` or `-- signedIn` what is in one of them.
await install();
await buildWeb();
console.log(tellWeight(process.argv[2]));
