const { readdirSync } = require('node:fs');
const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier');

const app = name => `./vostrell_mobile/${name}`;

/** They hold names only: whoever opens a page takes its name from there. */
const namesOfPages = readdirSync('./vostrell_mobile', { recursive: true }).filter(name =>
  /\b(pages|steps)\.ts$/.test(name),
);
const readByAll = ['settings.ts', 'env_config.ts'];

/** The folders of the app. Each may import from the rows below its own, so that no circle can form. */
const rows = [
  ['home', 'visitors', 'gallery', 'inactivity'],
  ['policy_details', 'quick_quote', 'address_change', 'auto_claim', 'billing', 'sign_in'],
  ['vehicle_changes', 'driver_changes', 'account_settings', 'notifications'],
  ['policy_changes', 'web_pages'],
  ['policies'],
  ['roadside'],
  ['claims'],
  ['common'],
  ['telemetry'],
  ['services'],
];

for (const entry of readdirSync('./vostrell_mobile', { withFileTypes: true })) {
  const hasRow = entry.name === 'testing' || rows.flat().includes(entry.name);
  if (entry.isDirectory() && !hasRow) throw new Error(`Give ${entry.name} its row in eslint.config.js`);
}

const featuresPointOneWay = rows.flatMap((row, index) =>
  row.map(folder => ({
    target: app(folder),
    from: './vostrell_mobile',
    except: [folder, ...rows.slice(index + 1).flat(), 'globals.ts', ...readByAll, ...namesOfPages],
    message:
      'It stands in no lower row of eslint.config.js. Move down what both need, or open the page by its name in a pages.ts.',
  })),
);

/** Imports point downwards. */
const layers = [
  { target: './platform', from: ['./base', './vostrell_ui'] },
  { target: './platform', from: './vostrell_mobile', except: readByAll },
  { target: './base', from: ['./vostrell_ui', './vostrell_mobile'] },
  { target: './vostrell_ui', from: './vostrell_mobile' },
  { target: app('services'), from: './vostrell_ui' },
];

const message = 'The engine of the phones lacks it.';
const iteratorHelper = /^(map|filter|take|drop|flatMap|reduce|toArray|forEach|some|every|find)$/;

/** Node.js, Chromium and TypeScript accept these without a word. */
const onlyWhatPhonesHave = {
  'no-restricted-globals': ['error', { name: 'crypto', message }, { name: 'Iterator', message }],
  'no-restricted-properties': [
    'error',
    { property: 'toSorted', message },
    { object: 'Object', property: 'groupBy', message },
    { object: 'Map', property: 'groupBy', message },
    { object: 'Promise', property: 'withResolvers', message },
    { object: 'Array', property: 'fromAsync', message },
    { object: 'globalThis', property: 'crypto', message },
  ],
  'no-restricted-syntax': [
    'error',
    { selector: 'Literal[regex.flags=/v/]', message },
    { selector: 'NewExpression[callee.name="RegExp"][arguments.1.value=/v/]', message },
    {
      selector: `MemberExpression[property.name=${iteratorHelper}] > CallExpression.object:matches([arguments.length=0][callee.property.name=/^(keys|values|entries)$/], [callee.property.name="matchAll"])`,
      message: `${message} Spread the iterator into an array first.`,
    },
  ],
};

module.exports = [
  { ignores: ['dist/**', '.expo/**', 'ios/**', 'android/**', 'test-results/**', 'playwright-report/**'] },
  ...expo,
  prettier,
  {
    rules: {
      'import/no-cycle': 'error',
      'import/no-restricted-paths': ['error', { zones: layers }],
      'no-restricted-imports': ['error', { name: 'rxjs', message: 'Take it from base/rx.' }],
      'import/first': 'error',
      'import/order': [
        'error',
        { groups: ['builtin', 'external', 'parent', 'sibling'], alphabetize: { order: 'asc' } },
      ],
      'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }],
    },
  },
  {
    files: ['{base,platform,vostrell_ui,vostrell_mobile}/**'],
    ignores: ['**/*.web.*', '**/*.test.*'],
    rules: onlyWhatPhonesHave,
  },
  {
    files: ['vostrell_mobile/**'],
    ignores: ['**/*.test.*'],
    rules: { 'import/no-restricted-paths': ['error', { zones: [...layers, ...featuresPointOneWay] }] },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    languageOptions: { parserOptions: { projectService: true } },
    rules: {
      '@typescript-eslint/no-floating-promises': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/no-empty-object-type': ['error', { allowWithName: '^Routes$' }],
    },
  },
];
