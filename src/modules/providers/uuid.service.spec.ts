/*
 * Checks 1000 identifiers at once: 4 must open the third group, 8, 9, a or b the fourth, and none
 * may repeat.
 */
import { UuidService } from './uuid.service';

describe('UuidService', () => {
  it('makes distinct identifiers in the layout of version 4', () => {
    const service = new UuidService();
    const ids = Array.from({ length: 1000 }, () => service.generateUUID());

    expect(
      ids.filter((id) => !/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/.test(id)),
    ).toEqual([]);
    expect(new Set(ids).size).toBe(1000);
  });
});
