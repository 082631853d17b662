import { readFileSync, renameSync, statSync, writeFileSync } from 'node:fs';
import path from 'node:path';

import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

const SCRIPT = 'node_modules/expo-modules-jsi/apple/scripts/build-xcframework.sh';
const PLACE = '    -parallelizeTargets \\\n';
const FOLDERS = `    SYMROOT="$BUILD_PRODUCTS_PATH" \\
    OBJROOT="$DERIVED_DATA_PATH/Build/Intermediates.noindex" \\
`;

/** Xcode 26 may build one of Expo's frameworks elsewhere than the package's own script looks for it. */
const withXcodeScript: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'ios',
    (result) => {
      const file = path.join(result.modRequest.projectRoot, SCRIPT);
      const script = readFileSync(file, 'utf8');
      // Written before, or by a later version of the package.
      if (script.includes('SYMROOT=')) return result;
      if (!script.includes(PLACE)) throw new Error(`${SCRIPT} has no ${PLACE.trim()}`);
      // Projects that are generated side by side share the script: each sees it whole.
      const draft = `${file}.${process.pid}`;
      writeFileSync(
        draft,
        script.replace(PLACE, () => PLACE + FOLDERS),
        {
          mode: statSync(file).mode,
        },
      );
      renameSync(draft, file);
      return result;
    },
  ]);

export default withXcodeScript;
