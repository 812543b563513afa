import { forwardRef, type ForwardedRef, type ReactNode, type RefAttributes } from 'react';

/** `forwardRef`, typed so that a generic component keeps its type parameters. */
export const betterForwardRef = forwardRef as <Handle, Props = {}>(
  render: (props: Props, ref: ForwardedRef<Handle>) => ReactNode,
) => (props: Props & RefAttributes<Handle>) => ReactNode;
