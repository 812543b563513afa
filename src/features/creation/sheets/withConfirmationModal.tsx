import { isValidElement, useState, type ComponentType, type ReactElement } from 'react';

export interface ConfirmationProps {
  isVisible: boolean;
  /** A confirmation that is dismissed answers false. An answer that comes once it is hidden is ignored. */
  onSubmit(isConfirmed: boolean): void;
}

interface EditorProps<Value> {
  value: Value;
  onChange(value: Value): void;
}

interface ConfirmationSettings<Value> {
  shouldModalRender(current: Value, proposed: Value): boolean;
  /** Mounted from the start, hidden. An element is shown as it is. */
  renderModalComponent: ComponentType<ConfirmationProps> | ReactElement;
}

/** Holds back the changes that need a confirmation. After a refusal the editor shows the current value again. */
export function withConfirmationModal<Props extends EditorProps<unknown>>(Editor: ComponentType<Props>) {
  type Value = Props['value'];

  function WithConfirmation(props: Props & ConfirmationSettings<Value>) {
    const { shouldModalRender, renderModalComponent: Confirmation, ...editorProps } = props;
    const { value, onChange } = props;
    const [pendingChange, setPendingChange] = useState<{ value: Value }>();

    function propose(next: Value) {
      if (shouldModalRender(value, next)) setPendingChange({ value: next });
      else onChange(next);
    }

    function answer(isConfirmed: boolean) {
      setPendingChange(undefined);
      if (pendingChange && isConfirmed) onChange(pendingChange.value);
    }

    return (
      <>
        <Editor
          {...(editorProps as unknown as Props)}
          value={pendingChange ? pendingChange.value : value}
          onChange={propose}
        />
        {isValidElement(Confirmation) ? Confirmation : <Confirmation isVisible={!!pendingChange} onSubmit={answer} />}
      </>
    );
  }
  WithConfirmation.displayName = `${Editor.displayName ?? Editor.name}WithConfirmationModal`;
  return WithConfirmation;
}
