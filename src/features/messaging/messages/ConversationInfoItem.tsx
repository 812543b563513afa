import { ConversationWidget, type WidgetProps } from '../widgets/ConversationWidget';
import { DefaultActionComponent } from '../widgets/widgetButtons';

const hideButton = ({ minimize }: { minimize(): void }) => <DefaultActionComponent onMinimize={minimize} />;

/** A card that only informs: its one button folds it. */
export const ConversationInfoItem = (props: WidgetProps & { text: string }) => (
  <ConversationWidget {...props} actionComponent={hideButton} />
);
