/** Puts a separator before each capital that follows a small letter or a digit: runs of capitals stay together. */
function split(name: string, separator: string): string {
  return name.replace(/([a-z0-9])([A-Z])/g, `$1${separator}$2`);
}

export const snakeCase = (name: string) => split(name, '_').toLowerCase();
export const kebabCase = (name: string) => split(name, '-').toLowerCase();
export const constantCase = (name: string) => split(name, '_').toUpperCase();
export const lowerFirst = (name: string) => name.charAt(0).toLowerCase() + name.slice(1);
export const upperFirst = (name: string) => name.charAt(0).toUpperCase() + name.slice(1);

/** `nur_aktive` gives `nurAktive`. */
export const camelCase = (name: string) => name.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());

/** `veranstaltungen-dienstplan` gives `VeranstaltungenDienstplan`. */
export const moduleName = (domain: string) => domain.split('-').map(upperFirst).join('');

/** `getMeineMandanten` gives `MeineMandanten`. */
export const operationStem = (method: string) => method.replace(/^(get|post)/, '');
