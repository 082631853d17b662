import { writeFileSync } from 'node:fs';
import path from 'node:path';

import { type ConfigPlugin, withDangerousMod } from 'expo/config-plugins';

const quote = (text = '') => `'${text.replaceAll("'", "'\\''")}'`;

/**
 * Xcode makes the bundle in a shell of its own, which reads this file: without it, an archive would be of
 * another edition and lack the build's keys. The place of Node.js belongs there, too.
 */
const withXcodeValues: ConfigPlugin<{ edition: string }> = (config, { edition }) =>
  withDangerousMod(config, [
    'ios',
    (result) => {
      const values = {
        ...process.env,
        EXPO_PUBLIC_EDITION: edition,
        NODE_BINARY: process.execPath,
      };
      const lines = Object.entries(values)
        .filter(([name]) => name.startsWith('EXPO_PUBLIC_') || name === 'NODE_BINARY')
        .map(([name, value]) => `export ${name}=${quote(value)}\n`);
      const file = path.join(result.modRequest.platformProjectRoot, '.xcode.env.local');
      writeFileSync(file, lines.join(''));
      return result;
    },
  ]);

export default withXcodeValues;
