import {buildWeb} from './lib/buildWeb.mjs';
import {describeBundleSize} from './lib/checkBundleSize.mjs';
import {install} from './lib/install.mjs';

// `npm run bundle-size` lists all screens. With the name of a screen or a script, it lists the modules in there:
// `npm run bundle-size -- ProjectScreenView` or `npm run bundle-size -- signedIn`.
await install();
await buildWeb();
console.log(describeBundleSize(process.argv[2]));
