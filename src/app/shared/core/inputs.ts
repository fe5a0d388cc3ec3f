/** What shared components take: records may lack a field, and `async` gives null at first. */
export type TextInput = string | number | null | undefined;
export type FlagInput = boolean | null | undefined;
