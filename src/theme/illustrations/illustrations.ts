import { illustration } from './illustration';
import { mascot } from './mascot';

// Each row is a name, a default size and a file of its own, which scripts/illustrations draws.

export { IconMibbleLocationLoveMarker } from './IconMibbleLocationLoveMarker';
export const IconMibbleBarrow = mascot('IconMibbleBarrow', 40, () => import('./drawings/IconMibbleBarrow'));
export const IconMibbleBricks = mascot('IconMibbleBricks', 40, () => import('./drawings/IconMibbleBricks'));
export const IconMibbleError = mascot('IconMibbleError', 40, () => import('./drawings/IconMibbleError'));
export const IconMibbleHand1 = mascot('IconMibbleHand1', 40, () => import('./drawings/IconMibbleHand1'));
export const IconMibbleHand2 = mascot('IconMibbleHand2', 40, () => import('./drawings/IconMibbleHand2'));
export const IconMibbleHand3 = mascot('IconMibbleHand3', 40, () => import('./drawings/IconMibbleHand3'));
export const IconMibbleHappyComment = mascot(
  'IconMibbleHappyComment',
  40,
  () => import('./drawings/IconMibbleHappyComment'),
);
export const IconMibbleHeart = mascot('IconMibbleHeart', 40, () => import('./drawings/IconMibbleHeart'));
export const IconMibbleHeart2 = mascot('IconMibbleHeart2', 40, () => import('./drawings/IconMibbleHeart2'));
export const IconMibbleHeartJar = mascot('IconMibbleHeartJar', 40, () => import('./drawings/IconMibbleHeartJar'));
export const IconMibbleHeartLabel = mascot('IconMibbleHeartLabel', 40, () => import('./drawings/IconMibbleHeartLabel'));
export const IconMibbleHiddenEyes = mascot('IconMibbleHiddenEyes', 40, () => import('./drawings/IconMibbleHiddenEyes'));
export const IconMibbleImage = mascot('IconMibbleImage', 40, () => import('./drawings/IconMibbleImage'));
export const IconMibbleIsland = mascot('IconMibbleIsland', 40, () => import('./drawings/IconMibbleIsland'));
export const IconMibbleLocationMarker = mascot(
  'IconMibbleLocationMarker',
  40,
  () => import('./drawings/IconMibbleLocationMarker'),
);
export const IconMibbleLocker = mascot('IconMibbleLocker', 80, () => import('./drawings/IconMibbleLocker'));
export const IconMibbleMagnifyingGlass = mascot(
  'IconMibbleMagnifyingGlass',
  40,
  () => import('./drawings/IconMibbleMagnifyingGlass'),
);
export const IconMibbleParty = mascot('IconMibbleParty', 72, () => import('./drawings/IconMibbleParty'));
export const IconMibbleSepa = mascot('IconMibbleSepa', 80, () => import('./drawings/IconMibbleSepa'));
export const IconMibbleThumbUp = mascot('IconMibbleThumbUp', 72, () => import('./drawings/IconMibbleThumbUp'));
export const IconMibbleThumbUpTie = mascot('IconMibbleThumbUpTie', 72, () => import('./drawings/IconMibbleThumbUpTie'));
export const IconMibbleTrio = mascot('IconMibbleTrio', 40, () => import('./drawings/IconMibbleTrio'));

export const IconMibbleCalendar = mascot('IconMibbleCalendar', 80, () => import('./drawings/IconMibbleCalendar'));
export const IconMibbleCarrot = mascot('IconMibbleCarrot', 80, () => import('./drawings/IconMibbleCarrot'));
export const IconMibbleCheckDocument = mascot(
  'IconMibbleCheckDocument',
  40,
  () => import('./drawings/IconMibbleCheckDocument'),
);
export const IconMibbleCheckPaper = mascot('IconMibbleCheckPaper', 80, () => import('./drawings/IconMibbleCheckPaper'));
export const IconMibbleHeartTag = mascot('IconMibbleHeartTag', 80, () => import('./drawings/IconMibbleHeartTag'));
export const IconMibbleHouse = mascot('IconMibbleHouse', 64, () => import('./drawings/IconMibbleHouse'));
export const IconMibbleHouseLove = mascot('IconMibbleHouseLove', 80, () => import('./drawings/IconMibbleHouseLove'));
export const IconMibbleKey = mascot('IconMibbleKey', 80, () => import('./drawings/IconMibbleKey'));
export const IconMibbleLetter = mascot('IconMibbleLetter', 64, () => import('./drawings/IconMibbleLetter'));
export const IconMibbleMountains = mascot('IconMibbleMountains', 64, () => import('./drawings/IconMibbleMountains'));
export const IconMibbleOK = mascot('IconMibbleOK', 80, () => import('./drawings/IconMibbleOK'));
export const IconMibbleStar = mascot('IconMibbleStar', 80, () => import('./drawings/IconMibbleStar'));
export const IconMibbleTristoune = mascot('IconMibbleTristoune', 80, () => import('./drawings/IconMibbleTristoune'));
export const IconMibbleAdsHeart = illustration(
  'IconMibbleAdsHeart',
  [72, 72],
  () => import('./drawings/IconMibbleAdsHeart'),
);
export const IconMibbleLockHeart = illustration(
  'IconMibbleLockHeart',
  [70, 80],
  () => import('./drawings/IconMibbleLockHeart'),
);

/** Drawn in points, whatever its canvas: a smaller one would cut it. */
export const CautionSign = illustration('CautionSign', [80, 80], () => import('./drawings/CautionSign'));
export const ConversationThreePeople = illustration(
  'ConversationThreePeople',
  [200, 150],
  () => import('./drawings/ConversationThreePeople'),
);
export const DocumentNotFound = illustration(
  'DocumentNotFound',
  [184, 184],
  () => import('./drawings/DocumentNotFound'),
);
export const FiveSixthsGauge = illustration('FiveSixthsGauge', [80, 80], () => import('./drawings/FiveSixthsGauge'));
export const FoxDigging = illustration('FoxDigging', [160, 160], () => import('./drawings/FoxDigging'));
export const FullGauge = illustration('FullGauge', [80, 80], () => import('./drawings/FullGauge'));
export const MibbleHelpFlag = illustration('MibbleHelpFlag', [80, 80], () => import('./drawings/MibbleHelpFlag'));
export const OneSixthsGauge = illustration('OneSixthsGauge', [80, 80], () => import('./drawings/OneSixthsGauge'));
export const RocketMan = illustration('RocketMan', [160, 160], () => import('./drawings/RocketMan'));
export const SlingshotMibble = illustration('SlingshotMibble', [80, 80], () => import('./drawings/SlingshotMibble'));
export const TreeSixthsGauge = illustration('TreeSixthsGauge', [80, 80], () => import('./drawings/TreeSixthsGauge'));
export const Village = illustration('Village', [400, 240], () => import('./drawings/Village'));

export const AdsEmptyState = illustration('AdsEmptyState', [160, 160], () => import('./drawings/AdsEmptyState'));
export const ApplauseDrawing = illustration('ApplauseDrawing', [80, 80], () => import('./drawings/ApplauseDrawing'));
export const CharterDrawing = illustration('CharterDrawing', [80, 80], () => import('./drawings/CharterDrawing'));
export const EnvelopeDrawing = illustration('EnvelopeDrawing', [120, 120], () => import('./drawings/EnvelopeDrawing'));
export const HighFiveDrawing = illustration('HighFiveDrawing', [120, 120], () => import('./drawings/HighFiveDrawing'));
export const HighFivePeopleDrawing = illustration(
  'HighFivePeopleDrawing',
  [200, 200],
  () => import('./drawings/HighFivePeopleDrawing'),
);
export const MessagingEmptyState = illustration(
  'MessagingEmptyState',
  [200, 175],
  () => import('./drawings/MessagingEmptyState'),
);
export const SearchEmptyState = illustration(
  'SearchEmptyState',
  [160, 160],
  () => import('./drawings/SearchEmptyState'),
);
export const ShieldPause = illustration('ShieldPause', [40, 40], () => import('./drawings/ShieldPause'));
export const TenantPackDrawing = illustration(
  'TenantPackDrawing',
  [336, 200],
  () => import('./drawings/TenantPackDrawing'),
);
export const UnpublishSuccessDrawing = illustration(
  'UnpublishSuccessDrawing',
  [200, 200],
  () => import('./drawings/UnpublishSuccessDrawing'),
);
export const WhereAreMySponsorsDrawing = illustration(
  'WhereAreMySponsorsDrawing',
  [200, 200],
  () => import('./drawings/WhereAreMySponsorsDrawing'),
);
