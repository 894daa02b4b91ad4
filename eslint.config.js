const expo = require('eslint-config-expo/flat');
const prettier = require('eslint-config-prettier');

module.exports = [
  { ignores: ['dist/**', '.expo/**', 'ios/**', 'android/**', 'test-results/**', 'playwright-report/**'] },
  ...expo,
  prettier,
  {
    rules: {
      'import/no-cycle': 'error',
      'import/first': 'error',
      'no-empty-pattern': ['error', { allowObjectPatternsAsParameters: true }],
    },
  },
  {
    files: ['**/*.ts', '**/*.tsx'],
    rules: {
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/no-empty-object-type': ['error', { allowWithName: '^Routes$' }],
    },
  },
];
