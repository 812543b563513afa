/** What a sheet's `ref` gives. One that is only opened this way takes `isVisible={false}`. */
export interface SheetHandle {
  open(): void;
  close(): void;
  /** The same as `close`. */
  dismiss(): void;
  /** A closed sheet opens there. */
  snapToIndex(index: number): void;
}
