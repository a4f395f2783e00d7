import vue from 'eslint-plugin-vue'
import typescript from 'typescript-eslint'
import { oneWay } from './scripts/oneWay.js'

export default typescript.config(
  { ignores: ['dist/'] },
  typescript.configs.recommended,
  vue.configs['flat/essential'],
  {
    files: ['**/*.vue'],
    languageOptions: { parserOptions: { parser: typescript.parser } },
  },
  {
    plugins: { house: { rules: { 'one-way': oneWay } } },
    rules: {
      'house/one-way': 'error',
      'vue/no-v-html': 'error',
      // The type check doesn't report a component that isn't imported.
      'vue/no-undef-components': ['error', { ignorePatterns: ['RouterView', 'RouterLink'] }],
      // The file of a screen has the name of its route, which may be a single word.
      'vue/multi-word-component-names': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true, argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      'no-console': ['error', { allow: ['warn', 'error'] }],
      'no-restricted-globals': ['error', { name: 'localStorage', message: 'Use deviceStore: it encrypts passwords and tokens.' }],
      'no-restricted-properties': [
        'error',
        { object: 'window', property: 'localStorage', message: 'Use deviceStore: it encrypts passwords and tokens.' },
        { property: 'toISOString', message: 'Use formatDate: until eight in the morning in China, the UTC date is yesterday.' },
      ],
    },
  },
  { files: ['server/**', 'scripts/**', 'tests/**', 'bench/**'], rules: { 'no-console': 'off', 'no-restricted-properties': 'off' } },
  // Tests check what is really stored.
  { files: ['**/*.test.ts', 'tests/**'], rules: { 'no-restricted-globals': 'off', 'no-restricted-properties': 'off' } },
)
