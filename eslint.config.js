const { defineConfig, globalIgnores } = require('eslint/config');

const sdks = [
  '@eabdullazyanov/*',
  '@react-native-async-storage/*',
  '@react-native-firebase/*',
  'react-native-adjust',
  'react-native-insider',
  'react-native-maps',
  'react-native-svg',
  'react-native-webview',
  'socket.io-client',
  'expo-*',
  '!expo-image',
  '!expo-linear-gradient',
  '!expo-status-bar',
];

const toolkitText = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Alert', 'Linking', 'Share'],
  message:
    "Text comes from '@/components/text', text fields from '@/components/text-field'; alerts, links and sharing from '@/platform'.",
};

const icons = '**/icons/**';
const components = '**/components/**';
const features = '**/features/**';
const overlays = '**/core/overlays/**';
const frame = [
  '**/core/devtools/**',
  '**/core/navigation/*',
  '!**/core/navigation/reference',
  '!**/core/navigation/routes',
  '@/app',
];

// What lies above each layer, the lowest first. The first pattern that fits a file names its layer.
const borders = [
  ['src/platform', ['**/core/**', icons, components, features]],
  ['src/icons', [components, features, overlays, ...frame]],
  ['src/components', [features, overlays, ...frame]],
  ['src/core/overlays', [features, ...frame]],
  // A neighbour's logic and services may be read; its screens are reached by their route.
  ['src/features', ['@/features/*/screens/**', '@/features/*/parts/**', ...frame]],
  ['src/core/{records,helpers,store,services,analytics,linking}', [icons, components, features, overlays, ...frame]],
];

const restrict = (above = [], paths = [toolkitText], outside = sdks) => ({
  'no-restricted-imports': [
    'error',
    {
      paths,
      patterns: [
        ...(outside.length ? [{ group: outside, message: 'Only src/platform talks to SDKs.' }] : []),
        ...(above.length ? [{ group: above, message: 'Imports run downwards: see ARCHITECTURE.md.' }] : []),
      ],
    },
  ],
});

module.exports = defineConfig([
  globalIgnores(['android', 'ios', 'dist*', '.expo', '.cache', 'src/icons/paths.ts']),
  require('eslint-config-expo/flat'),
  require('eslint-config-prettier'),
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      ...restrict(),
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'no-console': ['error', { allow: ['warn', 'error'] }],
    },
  },
  ...borders.map(([folder, above]) => ({ files: [`${folder}/**/*.{ts,tsx}`], rules: restrict(above) })),
  {
    files: ['src/platform/**/*.{ts,tsx}'],
    rules: {
      ...restrict(borders[0][1], [], []),
      // An SDK is only loaded in a build that has its keys.
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  { files: ['src/components/{text,text-field}.tsx'], rules: restrict(borders[2][1], []) },
  {
    files: ['*.js', 'plugins/*.js', 'scripts/**', 'bench/**'],
    languageOptions: { globals: { __dirname: 'readonly', Buffer: 'readonly', jest: 'readonly' } },
  },
]);
