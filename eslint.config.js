// @ts-check
import angular from 'angular-eslint';
import ngrx from '@ngrx/eslint-plugin';
import tseslint from 'typescript-eslint';

export default tseslint.config(
  { ignores: ['node_modules', 'www', 'dist', '.angular', 'android', 'ios', 'src/assets', 'eslint.config.js'] },
  // Generated: tools/generate.ts answers for their style.
  { ignores: ['src/clients', 'src/store-operations'] },
  {
    files: ['**/*.ts'],
    extends: [...tseslint.configs.recommended, ...angular.configs.tsRecommended, ngrx.configs.effects],
    processor: angular.processInlineTemplates,
    rules: {
      '@angular-eslint/component-class-suffix': 'off',
      '@angular-eslint/component-selector': 'off',
      '@ngrx/prefer-effect-callback-in-block-statement': 'off',
      '@typescript-eslint/no-extraneous-class': 'off',
      // Taken from the package as a whole, every part of the kit that any screen uses ends up in the first load.
      '@typescript-eslint/no-restricted-imports': [
        'error',
        { paths: [{ name: '@ionic/angular', message: 'Use @ionic/angular/<part>.', allowTypeImports: true }] },
      ],
    },
  },
  {
    files: ['**/*.html'],
    extends: [...angular.configs.templateRecommended, ...angular.configs.templateAccessibility],
  },
);
