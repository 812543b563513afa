/** What `useSheets` binds to each sheet. */
export interface SheetFlag {
  isVisible: boolean;
  onClose(): void;
}
