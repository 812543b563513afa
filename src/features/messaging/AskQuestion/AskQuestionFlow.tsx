import { NestedStack } from '@/navigation/view/NestedStack';

const WITHOUT_HEADER = { headerShown: false, cardStyle: { flex: 1 } };

/** The pitch, then the form, over a rental's screen. Each one's frame sees to the keyboard. */
export default function AskQuestionFlow() {
  return <NestedStack screenOptions={WITHOUT_HEADER} />;
}
