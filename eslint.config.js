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
      // The type check lets one pass that isn't imported.
      'vue/no-undef-components': ['error', { ignorePatterns: ['RouterView', 'RouterLink'] }],
      // A screen's file bears its route name.
      'vue/multi-word-component-names': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { ignoreRestSiblings: true, argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      'no-console': ['error', { allow: ['warn', 'error'] }],
      'no-restricted-globals': ['error', { name: 'localStorage', message: 'Records of the device go through deviceStore.' }],
      'no-restricted-properties': [
        'error',
        { object: 'window', property: 'localStorage', message: 'Records of the device go through deviceStore.' },
        { property: 'toISOString', message: 'In China, the day in UTC is yesterday until eight in the morning: use formatDate.' },
      ],
    },
  },
  { files: ['server/**', 'scripts/**', 'tests/**', 'bench/**'], rules: { 'no-console': 'off', 'no-restricted-properties': 'off' } },
  // Tests look into the store from outside.
  { files: ['**/*.test.ts', 'tests/**'], rules: { 'no-restricted-globals': 'off', 'no-restricted-properties': 'off' } },
)
