import { bodyOf } from '@sandbox/kit/bodyOf';
import { problem } from '@sandbox/kit/problem';
import { sandboxModule } from '@sandbox/kit/sandboxModule';
import { seeded } from '@sandbox/kit/seeded';
import { builtInFlags } from '@/flags/builtInFlags';
import type { FeatureFlagApiRecord } from '@/flags/FeatureFlagEntry';
import { NewFeaturesEnum } from '@/flags/NewFeaturesEnum';

type Setting = Omit<FeatureFlagApiRecord, 'name'>;
type FlagName = keyof typeof NewFeaturesEnum;

/** Off in the application until the service says otherwise. */
const SWITCHED_ON: FlagName[] = [
  // Without it, nothing leads to a professional's space.
  'PROFESSIONAL_PROFILE_MVP',
  // Without these, a professional is offered neither a plan nor boosters.
  'PRO_PROFILE_OFFERS',
  'PRO_PROFILE_BOOSTER',
  // Without these, a tenant's file has no steps, and no owner is shown it.
  'RECO_REZO',
  'RECO_REZO_TENANT_PACK',
  'RECO_REZO_TENANT_PACK_V1',
  // Without it, an owner who takes a rental offline is never asked who rents it.
  'REMOVE_AD',
];

export const flags = seeded(() => {
  const names = Object.keys(NewFeaturesEnum) as FlagName[];
  return new Map<string, Setting>(
    names.map((name) => [
      NewFeaturesEnum[name],
      { isEnabled: SWITCHED_ON.includes(name) || !!builtInFlags[name]?.isUsed },
    ]),
  );
});

export default sandboxModule(({ api, control }) => {
  api.get('/v2/feature_flags', (c) => c.json([...flags].map(([name, setting]) => ({ name, ...setting }))));

  control.post('/flags', async (c) => {
    const settings = Object.entries(await bodyOf<Record<string, boolean | Setting>>(c));
    // A misspelt id would leave its journey testing the default.
    for (const [id] of settings) if (!flags.has(id)) throw problem(400, `There is no flag "${id}".`);
    for (const [id, setting] of settings) flags.set(id, typeof setting === 'object' ? setting : { isEnabled: setting });
    return c.body(null, 204);
  });
});
