/** One row that a screen hands to the list, or a group that is to be shown without rows. */
export interface VrekListEntry<T = unknown, G = unknown> {
  groupId?: string | null;
  groupTitle?: string | null;
  group?: G;
  groupClass?: string | null;
  connectedDropLists?: unknown;
  itemId?: string | null;
  itemTitle?: string | null;
  item?: T;
  itemClass?: string | null;
  dragData?: unknown;
}

/** A row as the list shows it. */
export interface VrekListRow<T = unknown> {
  id: string | null | undefined;
  title: string | null | undefined;
  selected: boolean;
  item: T | undefined;
  itemClass: string | null | undefined;
  dragData: unknown;
  groupClass: string | null | undefined;
  connectedDropLists: unknown;
}

export interface VrekListGroup<T = unknown, G = unknown> {
  id: string | null | undefined;
  title: string | null | undefined;
  group: G | undefined;
  groupClass: string | null | undefined;
  connectedDropLists: unknown;
  open: boolean;
  items: VrekListRow<T>[];
}
