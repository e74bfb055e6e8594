const { defineConfig, globalIgnores } = require('eslint/config');

// A layer may use itself and those before it. The first pattern that fits a file names its layer.
const layers = [
  ['platform', ['src/platform/**/*']],
  [
    'core',
    [
      'src/core/*.ts',
      'src/core/{records,helpers,store,services,analytics,linking}/**/*',
      'src/core/navigation/{reference,routes}.ts',
    ],
  ],
  ['icons', ['src/icons/**/*']],
  ['components', ['src/components/**/*']],
  ['overlays', ['src/core/overlays/**/*']],
  ['features', ['src/features/**/*']],
  ['frame', ['src/core/{navigation,devtools}/**/*', 'src/*.tsx']],
];
const names = layers.map(([type]) => type);
const policies = names.map((type, i) => ({
  from: { element: { type } },
  allow: { to: { element: { types: names.slice(0, i + 1) } } },
}));

const sdks = [
  '@react-native-async-storage/*',
  '@react-native-firebase/*',
  'react-native-adjust',
  'react-native-insider',
  'react-native-maps',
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

module.exports = defineConfig([
  globalIgnores(['android', 'ios', 'dist*', '.expo', '.cache', 'src/icons/paths.ts']),
  require('eslint-config-expo/flat'),
  require('eslint-config-prettier'),
  {
    files: ['src/**/*.{ts,tsx}'],
    plugins: { boundaries: require('eslint-plugin-boundaries') },
    settings: {
      'boundaries/elements': layers.map(([type, pattern]) => ({ type, pattern, partialMatch: false })),
    },
    rules: {
      'boundaries/dependencies': [
        'error',
        { default: 'disallow', policies: [...policies, { allow: { to: { module: { origin: ['external', 'core'] } } } }] },
      ],
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'no-restricted-imports': ['error', { paths: [toolkitText], patterns: [{ group: sdks, message: 'Only src/platform talks to SDKs.' }] }],
      'no-console': ['error', { allow: ['warn', 'error'] }],
    },
  },
  {
    // An SDK is only loaded in a build that has its keys.
    files: ['src/platform/**/*.{ts,tsx}'],
    rules: { 'no-restricted-imports': 'off', '@typescript-eslint/no-require-imports': 'off' },
  },
  { files: ['src/components/{text,text-field}.tsx'], rules: { 'no-restricted-imports': 'off' } },
  {
    files: ['*.js', 'plugins/*.js', 'scripts/**', 'bench/**'],
    languageOptions: { globals: { __dirname: 'readonly', Buffer: 'readonly', jest: 'readonly' } },
  },
]);
