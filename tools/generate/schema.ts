/** The part of JSON Schema that the descriptions use. */
export interface Schema {
  $ref?: string;
  type?: string | string[];
  format?: string;
  enum?: string[];
  default?: unknown;
  items?: Schema;
  oneOf?: Schema[];
  properties?: Record<string, Schema>;
  required?: string[];
}

const RECORD = '#/components/schemas/';
const KEYWORDS = ['$ref', 'type', 'format', 'enum', 'default', 'items', 'oneOf', 'properties', 'required'];
const PLAIN_TYPES: Record<string, string> = {
  string: 'string',
  integer: 'number',
  number: 'number',
  boolean: 'boolean',
  null: 'null',
};

/** The TypeScript type of a schema; throws for what has none. */
export function typeOf(schema: Schema): string {
  const unknownKeyword = Object.keys(schema).find((keyword) => !KEYWORDS.includes(keyword));
  if (unknownKeyword) {
    throw new Error(`a schema with "${unknownKeyword}" has no type in the generated code`);
  }
  if (schema.$ref) {
    return schema.$ref.replace(RECORD, '');
  }
  if (schema.oneOf) {
    return schema.oneOf.map(typeOf).join(' | ');
  }
  if (schema.enum) {
    return schema.enum.map((value) => JSON.stringify(value)).join(' | ');
  }
  if (Array.isArray(schema.type)) {
    return schema.type.map((type) => typeOf({ ...schema, type })).join(' | ');
  }
  if (schema.type === 'array') {
    const item = typeOf(schema.items ?? {});
    return item.includes(' ') ? `(${item})[]` : `${item}[]`;
  }
  if (schema.type === 'object') {
    return schema.properties ? `{ ${fieldsOf(schema)} }` : 'Record<string, unknown>';
  }
  if (schema.format === 'binary') {
    return 'Blob';
  }
  return schema.type ? PLAIN_TYPES[schema.type] : 'unknown';
}

/** The fields of a record; one that may be missing may also be null. */
export function fieldsOf({ properties = {}, required = [] }: Schema): string {
  return Object.entries(properties)
    .map(([name, schema]) => {
      const type = typeOf(schema);
      const mayBeMissing = !required.includes(name);
      return `${JSON.stringify(name)}${mayBeMissing ? `?: ${orNull(type)}` : `: ${type}`};`;
    })
    .join('\n');
}

export function orNull(type: string): string {
  return type === 'unknown' || type.endsWith('| null') ? type : `${type} | null`;
}

/** A type in the generated code, and the records that it names. */
export interface Type {
  type: string;
  records: string[];
}

export function readType(schema: Schema = {}): Type {
  const names = JSON.stringify(schema).matchAll(/"#\/components\/schemas\/(\w+)"/g);
  return { type: typeOf(schema), records: Array.from(names, ([, name]) => name) };
}

/** The records to be imported for some types. */
export function recordsOf(types: (Type | undefined)[]): string[] {
  return [...new Set(types.flatMap((type) => type?.records ?? []))].sort();
}
