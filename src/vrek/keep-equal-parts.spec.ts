/*
 * Checks which objects of the old answer come back by identity, and that the result still equals
 * the new answer in content.
 */
import { keepEqualParts } from './keep-equal-parts';

describe('keepEqualParts', () => {
  const before = [
    {
      id: 1,
      tasks: [
        { id: 'a', status: 'OK', pictures: [] as string[] },
        { id: 'b', status: null },
      ],
    },
    { id: 2, tasks: [] },
  ];

  it('gives back the old answer if nothing has changed', () => {
    expect(keepEqualParts(before, structuredClone(before))).toBe(before);
  });

  it('renews only what has changed and what holds it', () => {
    // A clone shares no object with `before`, so whatever `toBe` finds identical below was taken
    // from the old answer.
    const now = structuredClone(before);
    now[0].tasks[1].status = 'OK';

    const kept = keepEqualParts(before, now);

    expect(kept).toEqual(now);
    expect(kept[0]).not.toBe(before[0]);
    expect(kept[0].tasks[0]).toBe(before[0].tasks[0]);
    expect(kept[1]).toBe(before[1]);
  });

  it.each([
    [
      [1, 2, 3],
      [1, 2],
    ],
    [[1], [1, 2]],
    [{ a: 1, b: 2 }, { a: 1 }],
    [{ a: undefined }, { b: undefined }],
    [[], {}],
    [{ a: null }, { a: {} }],
    [undefined, [1]],
  ])('takes %j over as %j', (old, now) => {
    // The strict form also tells { a: undefined } from { b: undefined }; `toEqual` would pass over
    // such keys.
    expect(keepEqualParts<unknown>(old, now)).toStrictEqual(now);
  });
});
