import { Button, ICON_ONLY_WIDTH, type ButtonProps } from './Button';

export function FullWidthButton({ style, ...rest }: ButtonProps) {
  return <Button {...rest} style={[{ width: rest.text ? '100%' : ICON_ONLY_WIDTH }, style]} />;
}
