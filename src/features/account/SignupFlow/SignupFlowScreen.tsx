import { NestedStack } from '@/navigation/view/NestedStack';
import { TransitionConfiguration } from '@/navigation/view/TransitionConfiguration';

const STEP_OPTIONS = {
  ...TransitionConfiguration('SLIDE_FROM_RIGHT'),
  headerShown: false,
  gestureEnabled: false,
  cardStyle: { flex: 1 },
};

/** The three steps in a stack of their own. Each step's frame sees to the keyboard and the status bar. */
export default function SignupFlowScreen() {
  return <NestedStack screenOptions={STEP_OPTIONS} />;
}
