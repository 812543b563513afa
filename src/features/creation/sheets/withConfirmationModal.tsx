import { isValidElement, useState, type ComponentType, type ReactElement } from 'react';

export interface ConfirmationProps {
  isVisible: boolean;
  /** A confirmation that is dismissed answers false. An answer that comes once it is hidden is ignored. */
  onSubmit(isConfirmed: boolean): void;
}

interface Editing<Value> {
  value: Value;
  onChange(value: Value): void;
}

interface Asking<Value> {
  shouldModalRender(current: Value, proposed: Value): boolean;
  /** Mounted from the start, hidden. An element is shown as it is. */
  renderModalComponent: ComponentType<ConfirmationProps> | ReactElement;
}

/** Holds back the changes that need a confirmation. After a refusal the editor shows the current value again. */
export function withConfirmationModal<Props extends Editing<unknown>>(Editor: ComponentType<Props>) {
  type Value = Props['value'];

  function WithConfirmation(props: Props & Asking<Value>) {
    const { shouldModalRender, renderModalComponent: Confirmation, ...own } = props;
    const { value, onChange } = props;
    const [held, setHeld] = useState<{ value: Value }>();

    function propose(next: Value) {
      if (shouldModalRender(value, next)) setHeld({ value: next });
      else onChange(next);
    }

    function answer(isConfirmed: boolean) {
      setHeld(undefined);
      if (held && isConfirmed) onChange(held.value);
    }

    return (
      <>
        <Editor {...(own as unknown as Props)} value={held ? held.value : value} onChange={propose} />
        {isValidElement(Confirmation) ? Confirmation : <Confirmation isVisible={!!held} onSubmit={answer} />}
      </>
    );
  }
  WithConfirmation.displayName = `${Editor.displayName ?? Editor.name}WithConfirmationModal`;
  return WithConfirmation;
}
