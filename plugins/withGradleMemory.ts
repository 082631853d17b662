import { AndroidConfig, type ConfigPlugin, withGradleProperties } from 'expo/config-plugins';

const MEMORY = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';

/** The lint of a release build loads more classes than the template leaves room for. */
const withGradleMemory: ConfigPlugin = (config) =>
  withGradleProperties(config, (result) => {
    const { updateAndroidBuildProperty } = AndroidConfig.BuildProperties;
    updateAndroidBuildProperty(result.modResults, 'org.gradle.jvmargs', MEMORY);
    return result;
  });

export default withGradleMemory;
