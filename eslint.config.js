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

const dispatch = {
  name: 'react-redux',
  importNames: ['useDispatch', 'useStore'],
  message: "The store is written by `store.dispatch()` of '@/core/store'.",
};

const toolkitText = {
  name: 'react-native',
  importNames: ['Text', 'TextInput', 'Alert', 'Linking', 'Share'],
  message:
    "Text comes from '@/components/text', text fields from '@/components/text-field'; alerts, links and sharing from '@/platform'.",
};

// The lowest first: a layer imports from itself and from those before it.
const layers = ['platform', 'core', 'icons', 'components', 'features', 'frame'];
const above = (layer) =>
  layers.slice(layers.indexOf(layer) + 1).flatMap((name) => [`@/${name}/**`, `**/../${name}/**`]);

// A neighbour's logic, actions and services may be called; its screens are reached by their route.
const insides = ['screens', 'parts'].flatMap((name) => [`@/features/*/${name}/**`, `**/../[a-z]*/${name}/**`]);

const pictures = { name: 'expo-image', message: "Pictures come from '@/components/picture'." };

const restrict = (others = [], paths = [toolkitText, pictures, dispatch], outside = sdks) => ({
  'no-restricted-imports': [
    'error',
    {
      paths,
      patterns: [
        ...(outside.length ? [{ group: outside, message: 'Only src/platform talks to SDKs.' }] : []),
        ...(others.length ? [{ group: others, message: 'Imports run downwards: see ARCHITECTURE.md.' }] : []),
      ],
    },
  ],
});

const handed = (group, message) => ({
  '@typescript-eslint/no-restricted-imports': ['error', { patterns: [{ group, message, allowTypeImports: true }] }],
});

const store = ['**/core/store', '**/core/store/**'];

const components = handed(store, 'Shared controls draw what they are given: their screen reads the store.');

const parts = handed(
  [...store, '**/core/services/**', '**/core/navigation/**', '**/actions/**'],
  'Parts draw what they are given: their screen reads the store and answers presses.',
);

// A table of colours may stand beside what it is for.
const notInTable = ':not(VariableDeclarator[id.name=/Colors$/] *)';

const looks = {
  'no-restricted-syntax': [
    'error',
    ...['Literal[value=', 'TemplateElement[value.raw='].map((text) => ({
      selector: `${text}/#([0-9a-f]{3,4}|[0-9a-f]{6}|[0-9a-f]{8})\\b|rgba?\\(/i]${notInTable}`,
      message:
        "Colours are named by their role: in '@/components/colors', or, when one place alone has them, in a table `…Colors` beside it.",
    })),
    { selector: 'Literal[value=/^Poppins-/]', message: "Fonts are chosen by the props of '@/components/text'." },
  ],
};

module.exports = defineConfig([
  globalIgnores(['android', 'ios', 'dist*', '.expo', '.cache', 'src/icons/paths.ts']),
  require('eslint-config-expo/flat'),
  require('eslint-config-prettier'),
  {
    files: ['src/**/*.{ts,tsx}'],
    rules: {
      ...restrict(),
      'import/no-cycle': ['error', { ignoreExternal: true }],
      'import/order': [
        'error',
        {
          groups: [['builtin', 'external'], 'internal', 'parent', ['sibling', 'index']],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          pathGroupsExcludedImportTypes: [],
          'newlines-between': 'always',
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      'no-console': ['error', { allow: ['warn', 'error'] }],
      // What the React Compiler can't read yet, it would skip without a word.
      'react-hooks/todo': 'error',
      'react-hooks/invariant': 'error',
    },
  },
  ...layers.map((layer) => ({ files: [`src/${layer}/**/*.{ts,tsx}`], rules: restrict(above(layer)) })),
  { files: ['src/features/**/*.{ts,tsx}'], rules: restrict([...above('features'), ...insides]) },
  { files: ['src/components/**'], ignores: ['**/*.test.*'], rules: components },
  { files: ['src/features/*/parts/**'], ignores: ['**/*.test.*'], rules: parts },
  {
    files: ['src/{components,features,frame}/**'],
    ignores: ['**/*.test.*', 'src/components/{colors,text}.*', '**/*themes.ts'],
    rules: looks,
  },
  {
    files: ['src/platform/**/*.{ts,tsx}'],
    rules: {
      ...restrict(above('platform'), [], []),
      // An SDK is only loaded in a build that has its keys.
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
  { files: ['src/components/{picture,text,text-field}.tsx'], rules: restrict(above('components'), []) },
  {
    files: ['*.js', 'plugins/*.js', 'scripts/**', 'bench/**'],
    languageOptions: { globals: { __dirname: 'readonly', Buffer: 'readonly', jest: 'readonly' } },
  },
]);
