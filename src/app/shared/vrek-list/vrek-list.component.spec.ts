/*
 * Runs the list in a test bed with six entries and compares what the page shows with what the
 * outputs deliver. Before each test a fresh list gets the entries and the emitted values are
 * collected from the start. The helpers find rows and groups by their ARIA attributes, and they
 * wait for the fixture to settle after a change, since rendering follows later.
 */
import { ComponentFixture, TestBed } from '@angular/core/testing';
import { VrekListComponent } from './vrek-list.component';
import { VrekListEntry } from './vrek-list.model';

/**
 * Uses the group title as group id and the title in lower case as item id, so 'Ball' is selected
 * by 'ball'.
 */
const entry = (groupTitle: string, itemTitle: string): VrekListEntry<string> => ({
  groupId: groupTitle,
  groupTitle,
  itemId: itemTitle.toLowerCase(),
  itemTitle,
  item: `record of ${itemTitle}`,
});

/**
 * Neither groups nor titles are in order here, and upper and lower case are mixed: by plain
 * character codes 'Zirkus' would come before 'cup'.
 */
const EVENTS = [
  entry('Archiviert', 'Zirkus'),
  entry('Aktiv', 'ärztekongress'),
  entry('Aktiv', 'Zeltlager'),
  entry('', 'Ohne'),
  entry('Aktiv', 'Ball'),
  entry('Archiviert', 'cup'),
];

describe('VrekListComponent', () => {
  let fixture: ComponentFixture<VrekListComponent<string>>;
  let emitted: [string, unknown][];

  const list = () => fixture.componentInstance;
  const element = () => fixture.nativeElement as HTMLElement;
  const texts = (selector: string) => [...element().querySelectorAll(selector)].map((el) => el.textContent?.trim());
  // Rows of a closed group are not in the page, so this also shows which groups are open.
  const rows = () => texts('[aria-checked] b');
  const groups = () => texts('[aria-expanded] b');
  const checked = () => texts('[aria-checked="true"] b');

  async function given(inputs: Record<string, unknown>): Promise<void> {
    Object.entries(inputs).forEach(([name, value]) => fixture.componentRef.setInput(name, value));
    await fixture.whenStable();
  }

  async function tap(title: string): Promise<void> {
    const buttons = [...element().querySelectorAll<HTMLElement>('[aria-checked], [aria-expanded]')];
    // Needs the exact title; if nothing matches, no click happens and no error is raised.
    buttons.find((button) => button.querySelector('b')?.textContent === title)?.click();
    await fixture.whenStable();
  }

  beforeEach(async () => {
    fixture = TestBed.createComponent(VrekListComponent<string>);
    emitted = [];
    // outLastSelectedItemId is not recorded, so a tap in single selection adds one value, not two.
    for (const output of ['outSelectedItems', 'outSelectedItemIds', 'outLastSelectedItem', 'outReorder'] as const) {
      list()[output].subscribe((value: unknown) => emitted.push([output, value]));
    }
    await given({ data: EVENTS, disableScroll: true });
  });

  it('stands in order of group and row titles, umlauts after z', () => {
    expect(groups()).toEqual(['Aktiv', 'Archiviert']);
    expect(rows()).toEqual(['Ohne', 'Ball', 'Zeltlager', 'ärztekongress', 'cup', 'Zirkus']);
  });

  it('keeps the order of the entries where sorting is off', async () => {
    // The entries go in as a new array, because the switches alone do not rebuild the list and the
    // same array would not count as a change.
    await given({ disableSortItems: true, enableGroup: false, data: [...EVENTS] });
    expect(rows()).toEqual(['Zirkus', 'ärztekongress', 'Zeltlager', 'Ohne', 'Ball', 'cup']);
  });

  it('searches row titles without regard to case and hides groups without a hit', async () => {
    list().search('CU');
    await fixture.whenStable();
    expect([groups(), rows()]).toEqual([['Archiviert'], ['cup']]);

    // 'archiv' occurs only in a group title, which the search does not look at.
    list().search('archiv');
    await fixture.whenStable();
    expect(texts('list-face')).toEqual(['Dazu gibt es keinen Treffer.']);
  });

  it('reports the payloads in the order of the entries and the ids in the order of selection', async () => {
    // An id without an entry stays in the reported ids but has no payload. The second tap on 'cup'
    // takes it out again, which leaves gone, ball, zirkus.
    await given({ selectedItemIds: ['gone'] });
    await tap('cup');
    await tap('Ball');
    await tap('cup');
    await tap('Zirkus');

    expect(checked()).toEqual(['Ball', 'Zirkus']);
    expect(emitted.slice(-2)).toEqual([
      ['outSelectedItems', ['record of Zirkus', 'record of Ball']],
      ['outSelectedItemIds', ['gone', 'ball', 'zirkus']],
    ]);
  });

  it('delivers a selection only after the tap is done', async () => {
    list().selectAll();
    expect(emitted).toEqual([]);
    await expect.poll(() => emitted).toHaveLength(2);
  });

  it('selects all that the search shows, inverts only that, and selects none at all', async () => {
    await given({ selectedItemIds: ['ohne', 'ball'] });
    // Only 'Ball' contains a b, so inverting removes it and leaves the hidden 'Ohne' selected.
    list().search('b');
    list().invertSelection();
    list().search('');
    await fixture.whenStable();
    expect(checked()).toEqual(['Ohne']);

    // Three titles contain a z. Selecting all replaces the selection, so the hidden 'Ohne' is
    // lost.
    list().search('z');
    list().selectAll();
    list().search('');
    await fixture.whenStable();
    expect(checked()).toEqual(['Zeltlager', 'ärztekongress', 'Zirkus']);

    list().search('z');
    list().selectNone();
    list().search('');
    await fixture.whenStable();
    expect(checked()).toEqual([]);
  });

  it('opens closed groups with new entries, but not while something is selected', async () => {
    // The tap closes the group; new entries open it again because nothing is selected yet.
    await tap('Aktiv');
    expect(rows()).toEqual(['Ohne', 'cup', 'Zirkus']);
    await given({ data: [...EVENTS] });
    expect(rows()).toHaveLength(6);

    await tap('cup');
    await tap('Aktiv');
    await given({ data: [...EVENTS] });
    expect(rows()).toEqual(['Ohne', 'cup', 'Zirkus']);
  });

  it('keeps one row selected in single selection', async () => {
    await given({ enableSingleSelection: true, selectedItemId: 'ball' });
    expect(checked()).toEqual(['Ball']);
    await tap('cup');
    // A second tap on the selected row does not clear it, but reports it again.
    await tap('cup');
    expect(checked()).toEqual(['cup']);
    expect(emitted).toEqual(Array(2).fill(['outLastSelectedItem', 'record of cup']));
  });

  it('shows and reports a reorder, and warns that the sorting will undo it', async () => {
    const warn = vi.spyOn(console, 'warn').mockReturnValue();
    // Moves the first row to the end, as the kit does it.
    const complete = (shown: unknown[]) => shown.push(shown.shift());
    // Index 1 is the group 'Aktiv' with Ball, Zeltlager and ärztekongress; moving index 0 to 2
    // puts Ball last.
    const group = element().querySelectorAll('ion-reorder-group')[1];
    group.dispatchEvent(new CustomEvent('ionReorderEnd', { detail: { from: 0, to: 2, complete } }));
    await fixture.whenStable();

    expect(rows()).toEqual(['Ohne', 'Zeltlager', 'ärztekongress', 'Ball', 'cup', 'Zirkus']);
    expect(warn).toHaveBeenCalledOnce();
    await expect.poll(() => emitted).toEqual([['outReorder', { from: 0, to: 2 }]]);

    // New entries cause a rebuild, and its sorting brings Ball back to the front.
    await given({ data: [...EVENTS] });
    expect(rows()).toEqual(['Ohne', 'Ball', 'Zeltlager', 'ärztekongress', 'cup', 'Zirkus']);
  });
});
