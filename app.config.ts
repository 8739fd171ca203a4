import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Velmora',
  slug: 'velmora',
  version: '1.0.0',
  scheme: 'velmora',
  platforms: ['android', 'ios', 'web'],
  orientation: 'default',
  userInterfaceStyle: 'dark',
  backgroundColor: '#1F1B18',
  android: { package: 'app.velmora.client' },
  ios: { bundleIdentifier: 'app.velmora.client' },
  web: { bundler: 'metro', output: 'single' },
  plugins: [['./plugins/componentName', 'corvina']],
  experiments: { reactCompiler: true },
};

export default config;
