/*
 * Turns a screen's flat entries into filtered, sorted and grouped rows and keeps track of
 * selection and open groups. ngOnChanges copies the inputs into private fields, and refreshData
 * builds new rows from them into one of two signals, depending on whether groups are on. Multiple
 * selection, search and folding change their state first and rebuild afterwards, because rows and
 * groups carry their marks as plain values from the last rebuild. State that has to outlive a
 * rebuild is therefore kept by id. Single selection is held in a signal and needs no rebuild.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  AfterViewInit,
  Component,
  EventEmitter,
  OnChanges,
  Output,
  SimpleChanges,
  TemplateRef,
  computed,
  input,
  model,
  signal,
  viewChild,
} from '@angular/core';
import { IonButton } from '@ionic/angular/ion-button';
import { IonContent } from '@ionic/angular/ion-content';
import { IonIcon } from '@ionic/angular/ion-icon';
import { IonRefresher } from '@ionic/angular/ion-refresher';
import { IonRefresherContent } from '@ionic/angular/ion-refresher-content';
import { IonReorder } from '@ionic/angular/ion-reorder';
import { IonReorderGroup } from '@ionic/angular/ion-reorder-group';
import { IonSearchbar } from '@ionic/angular/ion-searchbar';
import type { RefresherCustomEvent, ReorderEndCustomEvent } from '@ionic/angular';
import {
  checkbox,
  chevronCollapse,
  chevronDown,
  chevronExpand,
  chevronUp,
  ellipsisHorizontal,
  radioButtonOff,
  radioButtonOn,
  refreshOutline,
  squareOutline,
} from 'ionicons/icons';
import { ListFaceComponent } from 'vrek/components/list-face/list-face.component';
import { sortByTitle } from 'vrek/sort-by-title';
import { ExpandCollapsiblePanelAnimation } from '../core/expand-collapsible-panel.animation';
import { FlagInput } from '../core/inputs';
import { SucheDirective } from '../suche.directive';
import { VrekListEntry, VrekListGroup, VrekListRow } from './vrek-list.model';

/**
 * A list with search, groups, selection, pull-to-refresh and reordering. The screen owns the entries and the
 * selection: the list works on copies and reports every change through its outputs.
 */
@Component({
  selector: 'app-vrek-list',
  imports: [
    ExpandCollapsiblePanelAnimation,
    IonButton,
    IonContent,
    IonIcon,
    IonRefresher,
    IonRefresherContent,
    IonReorder,
    IonReorderGroup,
    IonSearchbar,
    ListFaceComponent,
    NgTemplateOutlet,
    SucheDirective,
  ],
  templateUrl: './vrek-list.component.html',
  styleUrl: './vrek-list.component.scss',
  host: {
    '[class]': 'class()',
    '[class.borderRadiusTopRight]': 'borderRadiusTopRight()',
    '[class.borderRadiusTopLeft]': 'borderRadiusTopLeft()',
    '[class.borderRadiusBottom]': 'borderRadiusBottom()',
    '[class.borderRadiusBottomRight]': 'borderRadiusBottomRight()',
    '[class.borderRadiusBottomLeft]': 'borderRadiusBottomLeft()',
  },
})
export class VrekListComponent<T = unknown, G = unknown> implements OnChanges, AfterViewInit {
  readonly data = input<readonly VrekListEntry<T, G>[] | null>();
  readonly selectedItemIds = input<readonly string[] | null>();
  readonly selectedItemId = input<string | null>();
  readonly enableReorder = input<FlagInput>(false);
  readonly enableGroup = input<FlagInput>(true);
  readonly enableSingleSelection = input<FlagInput>(false);
  readonly disableSortItems = input<FlagInput>(false);
  readonly disableSortGroups = input<FlagInput>(false);
  readonly enableExpandShrinkGroup = input<FlagInput>(true);
  readonly expandGroupsOnStart = input<FlagInput>(true);
  readonly disableSearch = input<FlagInput>(false);
  readonly setFocus = input<FlagInput>(false);
  readonly enableRefresher = input<FlagInput>(true);
  readonly enableRefreshButton = input<FlagInput>(true);
  readonly enableFooterActions = input<FlagInput>(true);
  readonly enableEdit = input<FlagInput>(true);
  readonly disableScroll = input<FlagInput>(false);
  readonly loading = input<FlagInput>(false);
  readonly error = input<FlagInput>(false);
  readonly class = input<string | null>(null);
  readonly groupClass = input<string | null>(null);
  readonly itemClass = input<string | null>(null);
  readonly borderRadiusTopRight = input<FlagInput>(false);
  readonly borderRadiusTopLeft = input<FlagInput>(false);
  readonly borderRadiusBottom = input<FlagInput>(false);
  readonly borderRadiusBottomRight = input<FlagInput>(false);
  readonly borderRadiusBottomLeft = input<FlagInput>(false);

  /** The bar of commands below the list. */
  readonly collapsiblePanelOpen = model<'open' | 'closed'>('open');

  readonly headerTemplate = input<TemplateRef<unknown>>();
  readonly headerLabelTemplate = input<TemplateRef<unknown>>();
  readonly listHeaderTemplate = input<TemplateRef<unknown>>();
  readonly groupItemTemplate = input<TemplateRef<{ $implicit: VrekListGroup<T, G> }>>();
  readonly listItemsTemplate = input<TemplateRef<{ $implicit: VrekListRow<T>[] }>>();
  readonly listItemsGroupedTemplate = input<TemplateRef<{ $implicit: VrekListGroup<T, G> }>>();
  readonly listItemLabelTemplate = input<TemplateRef<{ $implicit: VrekListRow<T> }>>();
  readonly noDataTemplate = input<TemplateRef<unknown>>();
  readonly noGroupItemsTemplate = input<TemplateRef<{ $implicit: VrekListGroup<T, G> }>>();
  readonly errorTemplate = input<TemplateRef<unknown>>();
  readonly singleSelectionFlatTemplate = input<TemplateRef<{ $implicit: VrekListRow<T>[] }>>();

  /**
   * The argument true makes these emitters deliver asynchronously. Subscribers hear of a change
   * only after the list has finished its own work, including the rebuild that follows an emit.
   */
  @Output() readonly outLastSelectedItem = new EventEmitter<T | undefined>(true);
  @Output() readonly outLastSelectedItemId = new EventEmitter<string | null | undefined>(true);
  @Output() readonly outSelectedItems = new EventEmitter<(T | undefined)[]>(true);
  @Output() readonly outSelectedItemIds = new EventEmitter<string[]>(true);
  @Output() readonly outRefresh = new EventEmitter<unknown>(true);
  @Output() readonly outReorder = new EventEmitter<{ from: number; to: number }>(true);

  /**
   * Setting this alone changes no rows, since it is read during a rebuild; search does both.
   */
  protected readonly searchString = signal('');
  /**
   * A rebuild fills either this or items, as enableGroup says, and leaves the other untouched.
   */
  protected readonly groupedItems = signal<VrekListGroup<T, G>[]>([]);
  protected readonly items = signal<VrekListRow<T>[]>([]);
  protected readonly selectedItem = signal<VrekListRow<T> | null>(null);
  /**
   * With groups on, a group without rows still counts, so such a list is not empty.
   */
  protected readonly empty = computed(() => !(this.enableGroup() ? this.groupedItems() : this.items()).length);

  protected readonly canSelectAll = computed(() => this.enableEdit() && !this.enableSingleSelection());
  protected readonly canFoldGroups = computed(() => this.enableGroup() && this.enableExpandShrinkGroup());
  protected readonly hasActions = computed(
    () => this.enableFooterActions() && (this.canSelectAll() || this.canFoldGroups()),
  );

  protected readonly icons = {
    chevronCollapse,
    chevronDown,
    chevronExpand,
    chevronUp,
    ellipsisHorizontal,
    refreshOutline,
  };

  private readonly searchbar = viewChild(IonSearchbar);
  /**
   * In the order the screen gave, neither filtered nor sorted; each rebuild starts from here.
   */
  private entries: VrekListEntry<T, G>[] = [];
  /**
   * Ids in the order they were selected. It may hold ids that have no entry.
   */
  private selection: string[] = [];
  /**
   * An id may stand here several times, for example once per entry after new data, so removing one
   * has to remove every copy.
   */
  private expandedGroupIds: VrekListGroup['id'][] = [];

  /** Only new entries and selections rebuild the list; the switches count from the next rebuild on. */
  ngOnChanges({ data, selectedItemIds, selectedItemId }: SimpleChanges<VrekListComponent<T, G>>): void {
    if (data) {
      this.entries = [...(this.data() ?? [])];
      // This looks at the selection from before the change, as new selected ids are taken over
      // further down. Entries that arrive together with the first selected ids therefore still
      // open their groups. Once something is selected, new entries leave the folding as it is.
      if (!this.selection.length && (!this.enableExpandShrinkGroup() || this.expandGroupsOnStart())) {
        this.expandedGroupIds = this.entries.map((entry) => entry.groupId);
      }
    }
    if (selectedItemIds) {
      this.selection = [...(this.selectedItemIds() ?? [])];
    }
    if (selectedItemId) {
      const id = this.selectedItemId();
      // Searches the entries taken over above, so data and id may change together. An id without
      // an entry gives a row with no title or payload; its mark appears when a matching entry
      // arrives, because isSelected compares ids.
      const entry = this.entries.find(({ itemId }) => itemId === id) ?? { itemId: id };
      this.selectedItem.set({ ...this.wrapToItemWrapper(entry), selected: true });
    }
    if (data || selectedItemIds || selectedItemId) {
      this.refreshData();
    }
  }

  ngAfterViewInit(): void {
    if (this.setFocus()) {
      // The searchbar is looked up when the timer fires, and nothing happens if there is none by
      // then.
      setTimeout(() => this.searchbar()?.setFocus(), 1500);
    }
  }

  search(value: string): void {
    this.searchString.set(value);
    this.refreshData();
  }

  selectItem(row: VrekListRow<T>, emitChanges = true): void {
    // The new row replaces the old one, and a tap on the selected row keeps it. No rebuild is
    // needed, as isSelected reads the signal.
    if (this.enableSingleSelection()) {
      this.selectedItem.set(row);
      if (emitChanges) {
        this.outLastSelectedItem.emit(row.item);
        this.outLastSelectedItemId.emit(row.id);
      }
      return;
    }
    if (row.id) {
      // Toggles the id: a selected one is removed, another one is added at the end. A row without
      // an id cannot be selected.
      this.selection = this.selection.includes(row.id)
        ? this.selection.filter((id) => id !== row.id)
        : [...this.selection, row.id];
    }
    // Without the emit the rows keep their old marks, so a caller passing false has to call
    // emitSelection itself, as invertSelection does.
    if (emitChanges) {
      this.emitSelection();
    }
  }

  selectAll(): void {
    // Replaces the selection, so selected rows hidden by the search drop out. Rows in closed
    // groups are included, and rows without an id are skipped.
    this.selection = this.shownRows().flatMap((row) => row.id || []);
    this.emitSelection();
  }

  selectNone(): void {
    // Clears hidden rows and ids without an entry too, unlike the other two commands, which work
    // on the shown rows.
    this.selection = [];
    this.emitSelection();
  }

  invertSelection(): void {
    // Passing false holds back the outputs and the rebuild until every row is toggled, so the
    // screen gets one report instead of one per row.
    this.shownRows().forEach((row) => this.selectItem(row, false));
    this.emitSelection();
  }

  expandAllGroups(): void {
    // Takes only the groups that the current search leaves; a group hidden by it is closed when it
    // comes back.
    this.expandedGroupIds = this.groupedItems().map((group) => group.id);
    this.refreshData();
  }

  shrinkAllGroups(): void {
    this.expandedGroupIds = [];
    this.refreshData();
  }

  expandGroup(id: VrekListGroup['id']): void {
    // The rebuild is needed because the open mark is copied into the group when it is built.
    this.expandedGroupIds.push(id);
    this.refreshData();
  }

  shrinkGroup(id: VrekListGroup['id']): void {
    this.expandedGroupIds = this.expandedGroupIds.filter((expanded) => expanded !== id);
    this.refreshData();
  }

  toggleCollapsiblePanel(): void {
    this.collapsiblePanelOpen.update((state) => (state === 'open' ? 'closed' : 'open'));
  }

  /** The indicator closes at once: the screen shows by itself that it is loading. */
  refresher(event: RefresherCustomEvent): void {
    this.refresh(event);
    setTimeout(() => event.target.complete());
  }

  refresh(event: unknown): void {
    this.outRefresh.emit(event);
  }

  /** The kit moves the row in the list of rows, not in the page: there the next rebuild could not put it back. */
  doReorder({ detail }: ReorderEndCustomEvent, rows: VrekListRow<T>[]): void {
    if (!this.disableSortItems()) {
      console.warn('VrekList: Achtung - Die automatische Sortierung ist nicht deaktiviert!');
    }
    // The positions count within the rows of the reordered group, not within the entries, from
    // which they differ once the list is sorted, filtered or grouped.
    this.outReorder.emit({ from: detail.from, to: detail.to });
    // The entries keep their order, so the move lasts until the next rebuild unless the screen
    // passes in entries in the new order.
    detail.complete(rows);
  }

  /** A group that has nothing to open it with is never closed. */
  protected isOpen(group: VrekListGroup<T, G>): boolean {
    return group.open || !this.enableExpandShrinkGroup() || !(group.title || this.groupItemTemplate());
  }

  protected countText({ items }: VrekListGroup<T, G>): string {
    // Counts the rows the search has left: three rows with one selected give '1 von 3', with none
    // selected '3'.
    const selected = items.filter((row) => row.selected).length;
    return selected ? `${selected} von ${items.length}` : `${items.length}`;
  }

  protected isSelected(row: VrekListRow<T>): boolean {
    // Compares ids and not row objects, because each rebuild makes new objects.
    return this.enableSingleSelection() ? row.id === this.selectedItem()?.id : row.selected;
  }

  protected markIcon(row: VrekListRow<T>): string {
    const [on, off] = this.enableSingleSelection() ? [radioButtonOn, radioButtonOff] : [checkbox, squareOutline];
    return this.isSelected(row) ? on : off;
  }

  private refreshData(): void {
    let entries = this.entries.filter((entry) => this.filterSearch(entry));
    if (!this.disableSortItems()) {
      entries = sortByTitle(entries, (entry) => entry.itemTitle);
    }
    if (!this.enableGroup()) {
      this.items.set(entries.map((entry) => this.wrapToItemWrapper(entry)));
      return;
    }
    if (!this.disableSortGroups()) {
      // Runs after the sort by row title and relies on equal group titles keeping their order.
      // Ball, Zeltlager and ärztekongress thus stay in this order within 'Aktiv'.
      entries = sortByTitle(entries, (entry) => entry.groupTitle);
    }
    this.groupedItems.set(this.groupData(entries));
  }

  private filterSearch({ itemTitle }: VrekListEntry<T, G>): boolean {
    const search = this.searchString().toLowerCase();
    // An empty search lets everything through; with a search text, entries without a title drop
    // out.
    return !search || !!itemTitle?.toLowerCase().includes(search);
  }

  private groupData(entries: VrekListEntry<T, G>[]): VrekListGroup<T, G>[] {
    const groups = new Map<VrekListGroup['id'], VrekListGroup<T, G>>();
    // The map keeps the order of insertion, so groups follow the first entry of each. With group
    // sorting off and item sorting on, the row titles thus decide the order of the groups. Title,
    // payload and class of a group also come from that first entry.
    for (const entry of entries) {
      const { groupId: id, groupTitle: title, group, groupClass, connectedDropLists } = entry;
      if (!groups.has(id)) {
        const open = this.expandedGroupIds.includes(id);
        groups.set(id, { id, title, group, groupClass, connectedDropLists, open, items: [] });
      }
      // An entry without an item id creates its group but no row, which is how an empty group can
      // be shown.
      if (entry.itemId) {
        groups.get(id)?.items.push(this.wrapToItemWrapper(entry));
      }
    }
    return [...groups.values()];
  }

  private wrapToItemWrapper(entry: VrekListEntry<T, G>): VrekListRow<T> {
    const { itemId: id, itemTitle: title, item, itemClass, dragData, groupClass, connectedDropLists } = entry;
    const selected = !!id && this.selection.includes(id);
    return { id, title, selected, item, itemClass, dragData, groupClass, connectedDropLists };
  }

  private shownRows(): VrekListRow<T>[] {
    // Includes the rows of closed groups, since groupData fills a group whether it is open or not.
    return this.enableGroup() ? this.groupedItems().flatMap((group) => group.items) : this.items();
  }

  private emitSelection(): void {
    // Filters all entries, so payloads come in the entries' order and include rows hidden by the
    // search. The ids below keep the order of selection, so the two lists cannot be matched by
    // index.
    const selected = this.entries.filter(({ itemId }) => itemId && this.selection.includes(itemId));
    this.outSelectedItems.emit(selected.map((entry) => entry.item));
    this.outSelectedItemIds.emit([...this.selection]);
    // Puts the new selected marks into the rows; without this the page would go on showing the old
    // selection.
    this.refreshData();
  }
}
