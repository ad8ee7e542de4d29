import {buildWeb} from './lib/buildWeb.mjs';
import {describeBundleSize} from './lib/checkBundleSize.mjs';
import {install} from './lib/install.mjs';

// `npm run bundle-size` lists the screens, with `-- ProjectScreenView` or `-- signedIn` what is in one of them.
await install();
await buildWeb();
console.log(describeBundleSize(process.argv[2]));
