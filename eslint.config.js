// @ts-check
import angular from 'angular-eslint';
import ngrx from '@ngrx/eslint-plugin';
import tseslint from 'typescript-eslint';

export default tseslint.config(
  { ignores: ['www', '.angular', 'test-results', 'android', 'ios', 'src/assets', 'eslint.config.js'] },
  // Generated: tools/generate.ts answers for their style.
  { ignores: ['src/clients', 'src/store-operations'] },
  {
    files: ['**/*.ts'],
    extends: [...tseslint.configs.recommended, ...angular.configs.tsRecommended, ngrx.configs.effects],
    processor: angular.processInlineTemplates,
    rules: {
      '@ngrx/prefer-effect-callback-in-block-statement': 'off',
      // An agreed argument that nothing reads.
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_' }],
      '@typescript-eslint/no-restricted-imports': [
        'error',
        {
          // Taken from the package as a whole, every part of the kit that any screen uses ends up in the first load.
          paths: [
            { name: '@ionic/angular', message: 'Use @ionic/angular/<part>.', allowTypeImports: true },
            {
              name: '@ionic/angular/ion-tabs',
              message: 'Use app/shared/tabs.component: the kit brings every part along.',
            },
          ],
          patterns: [
            { regex: '^(clients|store-operations)/', message: 'Use @lumra-app/clients/<module>.' },
            // Their names are alike: the wrong PageStateResetAction resets another screen without a word.
            { regex: '^(\\.\\.|app)/.*actions\\.ui$', message: "These actions are another screen's own." },
          ],
        },
      ],
    },
  },
  {
    // Where the one road begins.
    files: ['src/modules/clients/**'],
    rules: { '@typescript-eslint/no-restricted-imports': 'off' },
  },
  {
    files: ['src/modules/clients/*/index.ts'],
    rules: {
      'no-restricted-syntax': [
        'error',
        {
          selector: 'ExportNamedDeclaration',
          message: 'Use "export *": an export by name puts the operations of all screens into the first load.',
        },
      ],
    },
  },
  {
    files: ['**/*.html'],
    extends: [...angular.configs.templateRecommended, ...angular.configs.templateAccessibility],
  },
);
