import type { ComponentType } from 'react';

/** The same field with some props set beforehand. Those given at use win. */
export function createFieldVariant<Props extends object, Preset extends keyof Props>(
  Base: ComponentType<Props>,
  presets: Pick<Props, Preset>,
) {
  function Variant(props: Omit<Props, Preset> & Partial<Pick<Props, Preset>>) {
    return <Base {...({ ...presets, ...props } as Props)} />;
  }
  Variant.displayName = `${Base.displayName ?? Base.name}Variant`;
  return Variant;
}
