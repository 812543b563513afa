import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';
import { useFeatureFlag } from '@/flags/useFeatureFlag';
import MainMenuProfileScreen from './MainMenuProfileScreen';
import { SettingScreen } from './SettingScreen';

export default function ProfileTabScreen() {
  const hasNewMenu = useFeatureFlag(NewFeaturesEnum.MEMBERS__PROFILE_SCREEN_2023)?.isUsed;
  return hasNewMenu ? <MainMenuProfileScreen /> : <SettingScreen />;
}
