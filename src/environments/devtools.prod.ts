/**
 * Supplies the development exports as empty values: no menu, no modules.
 */
export const devMenu = null;

export const devtools: [] = [];
