/** What `useSheets` binds to each sheet. */
export interface SheetBinding {
  isVisible: boolean;
  onClose(): void;
}
