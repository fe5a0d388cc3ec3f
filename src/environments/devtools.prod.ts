export const devtools: [] = [];
