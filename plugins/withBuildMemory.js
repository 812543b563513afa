const { AndroidConfig, withGradleProperties } = require('expo/config-plugins');

const MEMORY = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';

/** The last check of a release build loads all libraries at once, which the template's half a gigabyte for classes can't hold. */
module.exports = (config) =>
  withGradleProperties(config, (mod) => {
    AndroidConfig.BuildProperties.updateAndroidBuildProperty(mod.modResults, 'org.gradle.jvmargs', MEMORY);
    return mod;
  });
