import { AndroidConfig, type ConfigPlugin, withAndroidManifest } from 'expo/config-plugins';

const PROPERTY = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';

/** Keeps the app upright on tablets and unfolded phones, too. Android 16 asks for this; later ones ignore it. */
const withPortraitTablets: ConfigPlugin = (config) =>
  withAndroidManifest(config, (result) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(result.modResults);
    const property = [{ $: { 'android:name': PROPERTY, 'android:value': 'true' } }];
    Object.assign(application, { property });
    return result;
  });

export default withPortraitTablets;
