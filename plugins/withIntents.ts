import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

const CREATION = `    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) setIntent(Intent(Intent.ACTION_MAIN))
`;
const ARRIVAL = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`;

/**
 * Android keeps the link or push that started the app, and hands it over again when a member returns to an app
 * that was ended meanwhile. One that arrives while the app is being started once more would be lost to it.
 */
const withIntents: ConfigPlugin = (config) =>
  withMainActivity(config, (result) => {
    // A project that is there already has them.
    if (result.modResults.contents.includes(ARRIVAL)) return result;
    const addBefore = (place: RegExp, code: string) => {
      const { contents } = result.modResults;
      if (!place.test(contents)) throw new Error(`MainActivity has no ${place}`);
      result.modResults.contents = contents.replace(place, (found) => code + found);
    };
    addBefore(/^import android\.os\.Build$/m, 'import android.content.Intent\n');
    addBefore(/^ *super\.onCreate\(null\)$/m, CREATION);
    addBefore(/^}\s*$/m, ARRIVAL);
    return result;
  });

export default withIntents;
