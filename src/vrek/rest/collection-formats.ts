/**
 * Maps the name of a list format to the separator of its values.
 */
export const COLLECTION_FORMATS = { csv: ',', tsv: '   ', ssv: ' ', pipes: '|' };
