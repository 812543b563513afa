/*
 * Gathers the icons under one import, whichever module builds them. Those made here pass a row's
 * key to `icon`, which returns a memoised component; on each render it calls that row's function
 * and hands the result to `Drawing` with the caller's props. Icons that need more than their row,
 * such as a dot, a clip or a second state, are built in sibling modules and re-exported. The tests
 * look up each key of `DRAWINGS` here with `Icon` in front, so keys and export names have to
 * change together.
 */
import { icon } from './icon';

// To add an icon: a row in scripts/icons/rows, `npx tsx scripts/icons/generateIcons.ts`, and a line here.

// Icons with behaviour.
export { IconBottomBarMembersOutline, IconBottomBarMessageOutline } from './notifyingIcons';
export { IconClockMorning } from './IconClockMorning';
export { IconRatingStar } from './IconRatingStar';
export { IconLinkBorder, IconLogoTextOneLine, IconNoClassified, IconPause } from './oblongIcons';
export { IconClassified, IconMessage, IconMibbleRatingStar } from './twoStateIcons';

/**
 * The compiler checks that the key exists in `DRAWINGS`, but not that it agrees with the
 * constant's name. A copied line that keeps the old key still compiles and draws the other row, so
 * compare both halves when adding one.
 */
export const IconAbout = icon('About');
/**
 * `icon` is called once per constant, while the module loads. Calling it inside a render would
 * make a new component type each time, and React would unmount the old icon and mount another.
 */
export const IconAdd = icon('Add');
export const IconAge = icon('Age');
export const IconAlarm = icon('Alarm');
export const IconAmbassador = icon('Ambassador');
export const IconAnalytics = icon('Analytics');
export const IconApple = icon('Apple');
export const IconApplicant = icon('Applicant');
export const IconArchive = icon('Archive');
export const IconArrow = icon('Arrow');
export const IconArrowBottom = icon('ArrowBottom');
export const IconArrowLeft = icon('ArrowLeft');
export const IconArrowNavLeft = icon('ArrowNavLeft');
export const IconArrowRight = icon('ArrowRight');
export const IconArrowUp = icon('ArrowUp');
export const IconAsso = icon('Asso');
export const IconAssoLight = icon('AssoLight');
export const IconBadgeAmbassador = icon('BadgeAmbassador');
export const IconBadgeApplicant = icon('BadgeApplicant');
export const IconBadgeBeginner = icon('BadgeBeginner');
export const IconBadgeCaptain = icon('BadgeCaptain');
export const IconBadgeConfirmed = icon('BadgeConfirmed');
export const IconBadgePrince = icon('BadgePrince');
export const IconBalcony = icon('Balcony');
export const IconBed = icon('Bed');
export const IconBedding = icon('Bedding');
export const IconBeginner = icon('Beginner');
export const IconBell = icon('Bell');
export const IconBellCrossedOutline = icon('BellCrossedOutline');
/**
 * With no props it paints white once and black twice, and the tests hold it to that order. White
 * is a real paint here, so on a coloured surface the icon does not let the background through at
 * that place.
 */
export const IconBellOutline = icon('BellOutline');
export const IconBusiness = icon('Business');
export const IconCalendar = icon('Calendar');
export const IconCalendarIllustrated = icon('CalendarIllustrated');
export const IconCamera = icon('Camera');
export const IconCameraOutlined = icon('CameraOutlined');
/**
 * A single `size` sets both sides: 30 gives a canvas of 30 by 30. Icons whose sides differ by
 * default, such as `IconPause`, are wrapped in `oblongIcons` instead.
 */
export const IconCaptain = icon('Captain');
export const IconCar = icon('Car');
export const IconCarLight = icon('CarLight');
export const IconCategoryAnimals = icon('CategoryAnimals');
export const IconCategoryClothing = icon('CategoryClothing');
export const IconCategoryHomeFurnitures = icon('CategoryHomeFurnitures');
export const IconCategoryHouse = icon('CategoryHouse');
export const IconCategoryJobs = icon('CategoryJobs');
export const IconCategoryRealestateBuy = icon('CategoryRealestateBuy');
export const IconCategoryRealestateRent = icon('CategoryRealestateRent');
export const IconCategoryServiceBabysitting = icon('CategoryServiceBabysitting');
export const IconCategoryServiceOnetime = icon('CategoryServiceOnetime');
export const IconCategoryTicket = icon('CategoryTicket');
export const IconCategoryVacations = icon('CategoryVacations');
export const IconCheck = icon('Check');
/**
 * Given `color={COLORS.ERROR}` it paints `ERROR` and then `WHITE`, so passing `color` alone leaves
 * the second paint white.
 */
export const IconCheckActive = icon('CheckActive');
export const IconCheckCircle = icon('CheckCircle');
export const IconChecked = icon('Checked');
/**
 * A separate component from `IconCheckActive`, not a state of it. Swapping one for the other in
 * the same place changes the element type, so React remounts it, whereas `IconMessage` changes
 * state through a prop and stays mounted.
 */
export const IconCheckInactive = icon('CheckInactive');
export const IconCheckList = icon('CheckList');
export const IconChildren = icon('Children');
export const IconCircleRemove = icon('CircleRemove');
/**
 * Draws its row as it stands. The hands that follow `hour` and `minutes` belong to
 * `IconClockMorning`, which adds two shapes to its own face on each render.
 */
export const IconClock = icon('Clock');
export const IconClockOutline = icon('ClockOutline');
export const IconCloth = icon('Cloth');
export const IconClothLight = icon('ClothLight');
export const IconClothSize = icon('ClothSize');
export const IconConfetti = icon('Confetti');
export const IconConfirmed = icon('Confirmed');
export const IconContact = icon('Contact');
export const IconContactBook = icon('ContactBook');
export const IconContract = icon('Contract');
export const IconCreditCard = icon('CreditCard');
/**
 * Small by default: without a `size` its canvas is 8 by 8, which comes from the row and is fixed
 * by a test. Changing the row's size resizes each use that passes none.
 */
export const IconCross = icon('Cross');
export const IconDelete = icon('Delete');
export const IconDirectory = icon('Directory');
export const IconDocument = icon('Document');
export const IconDog = icon('Dog');
export const IconDoor = icon('Door');
export const IconDownload = icon('Download');
export const IconDownloadRounded = icon('DownloadRounded');
export const IconDragDrop = icon('DragDrop');
export const IconDryer = icon('Dryer');
export const IconDumbbell = icon('Dumbbell');
export const IconEdit = icon('Edit');
export const IconEditOutline = icon('EditOutline');
export const IconElectricPlug = icon('ElectricPlug');
export const IconEmail = icon('Email');
export const IconEmailOutline = icon('EmailOutline');
export const IconEmailSecondary = icon('EmailSecondary');
export const IconEnergy = icon('Energy');
export const IconEntertainment = icon('Entertainment');
export const IconErlenmeyer = icon('Erlenmeyer');
export const IconEuro = icon('Euro');
export const IconEventLight = icon('EventLight');
export const IconExclusivity = icon('Exclusivity');
export const IconExport = icon('Export');
export const IconEye = icon('Eye');
export const IconEyeClosedOutline = icon('EyeClosedOutline');
export const IconEyeOutline = icon('EyeOutline');
export const IconFacebook = icon('Facebook');
export const IconFacebookCircle = icon('FacebookCircle');
/**
 * `SOCIAL` refers to this one, `IconInstagramSecondary` and `IconTwitterSecondary` by name, so a
 * rename has to be made there too.
 */
export const IconFacebookSecondary = icon('FacebookSecondary');
export const IconFaceId = icon('FaceId');
export const IconFilter = icon('Filter');
export const IconFingerprint = icon('Fingerprint');
export const IconFlag = icon('Flag');
export const IconFlagOutline = icon('FlagOutline');
export const IconFolder = icon('Folder');
export const IconForbidden = icon('Forbidden');
export const IconFurnished = icon('Furnished');
export const IconGeolocation = icon('Geolocation');
export const IconGmailSecondary = icon('GmailSecondary');
export const IconGoogle = icon('Google');
export const IconGoogleSecondary = icon('GoogleSecondary');
export const IconHeart = icon('Heart');
export const IconHeartOutline = icon('HeartOutline');
export const IconHelp = icon('Help');
export const IconHobbiesLight = icon('HobbiesLight');
export const IconHouse = icon('House');
export const IconHouseLight = icon('HouseLight');
export const IconHouseOutline = icon('HouseOutline');
export const IconImage = icon('Image');
export const IconImmoLight = icon('ImmoLight');
export const IconInformation = icon('Information');
export const IconInformationOutline = icon('InformationOutline');
export const IconInformationSecondary = icon('InformationSecondary');
export const IconInstagramSecondary = icon('InstagramSecondary');
export const IconInvitSecondary = icon('InvitSecondary');
export const IconJob = icon('Job');
export const IconJobLight = icon('JobLight');
export const IconKilometers = icon('Kilometers');
export const IconLess = icon('Less');
export const IconLink = icon('Link');
/**
 * Takes two colours: `color` for the first paint and `circleColor` for the second. With `ERROR`
 * and `BRAND` it paints them in that order, so recolouring the whole icon needs both props.
 */
export const IconLocationPin = icon('LocationPin');
export const IconLocationPinOutline = icon('LocationPinOutline');
/**
 * Capitals count. The row test puts `Icon` before the key exactly as written, so `LocationPinQvl`
 * in the table would no longer find this export.
 */
export const IconLocationPinQVL = icon('LocationPinQVL');
export const IconLock = icon('Lock');
export const IconLogo = icon('Logo');
export const IconLogoText = icon('LogoText');
export const IconLogout = icon('Logout');
export const IconMedal = icon('Medal');
/**
 * Its only default paint is black. No fill is added for the row, and a test guards this, because a
 * default fill would close up a drawing made of lines.
 */
export const IconMegaphone = icon('Megaphone');
export const IconMember = icon('Member');
export const IconMembersOutline = icon('MembersOutline');
/**
 * Has no notification dot of its own. `IconBottomBarMessageOutline` reads another row and draws
 * the dot as a child of `Drawing`, which `icon` does not do.
 */
export const IconMessageOutline = icon('MessageOutline');
export const IconMessageSecondary = icon('MessageSecondary');
export const IconMessengerSecondary = icon('MessengerSecondary');
/**
 * Comes from the table like its neighbours, although most exports named `IconMibble…` come from
 * the illustrations and `IconMibbleRatingStar` from `twoStateIcons`. The prefix does not tell
 * where a drawing is kept.
 */
export const IconMibbleStamp = icon('MibbleStamp');
export const IconMore = icon('More');
export const IconNight = icon('Night');
export const IconNotificationBell = icon('NotificationBell');
export const IconOptions = icon('Options');
export const IconOptionsSecondary = icon('OptionsSecondary');
export const IconOptionsVertical = icon('OptionsVertical');
export const IconOtherSocial = icon('OtherSocial');
export const IconOutlook = icon('Outlook');
export const IconPaper = icon('Paper');
export const IconPaperClip = icon('PaperClip');
export const IconPaperPlane = icon('PaperPlane');
export const IconParking = icon('Parking');
export const IconPassword = icon('Password');
export const IconPdf = icon('Pdf');
export const IconPet = icon('Pet');
export const IconPetLight = icon('PetLight');
export const IconPhone = icon('Phone');
export const IconPhoneAlt = icon('PhoneAlt');
export const IconPhoneSecondary = icon('PhoneSecondary');
export const IconPlant = icon('Plant');
export const IconPlus = icon('Plus');
export const IconPowerUserBadge = icon('PowerUserBadge');
export const IconPrice = icon('Price');
export const IconPrince = icon('Prince');
export const IconProfile = icon('Profile');
export const IconProProfilePicture = icon('ProProfilePicture');
export const IconPublishOutline = icon('PublishOutline');
export const IconRealestate = icon('Realestate');
export const IconRealestateRentLight = icon('RealestateRentLight');
export const IconRemove = icon('Remove');
export const IconReport = icon('Report');
export const IconReportSecondary = icon('ReportSecondary');
export const IconResidenceType = icon('ResidenceType');
export const IconRocket = icon('Rocket');
export const IconRotatePicture = icon('RotatePicture');
export const IconSearch = icon('Search');
export const IconSearchOutline = icon('SearchOutline');
export const IconSearchSecondary = icon('SearchSecondary');
export const IconSeat = icon('Seat');
export const IconSecurity = icon('Security');
export const IconService = icon('Service');
export const IconServicesLight = icon('ServicesLight');
export const IconSettings = icon('Settings');
export const IconSettingsOutline = icon('SettingsOutline');
export const IconShare = icon('Share');
export const IconShareIOS = icon('ShareIOS');
export const IconShield = icon('Shield');
export const IconSnap = icon('Snap');
export const IconSoldOut = icon('SoldOut');
export const IconSpeakerOutline = icon('SpeakerOutline');
export const IconSprayBottle = icon('SprayBottle');
export const IconSquareMeters = icon('SquareMeters');
/**
 * Has no notion of a rating. A star filled in part is `IconRatingStar`, which lays a clipped copy
 * of its shape over the row.
 */
export const IconStarOutline = icon('StarOutline');
export const IconStarPlus = icon('StarPlus');
export const IconStat = icon('Stat');
export const IconSwap = icon('Swap');
export const IconSwimmingPool = icon('SwimmingPool');
export const IconTablet = icon('Tablet');
export const IconTag = icon('Tag');
export const IconTeepee = icon('Teepee');
export const IconText = icon('Text');
export const IconThermometerSimple = icon('ThermometerSimple');
export const IconTicket = icon('Ticket');
export const IconTips = icon('Tips');
export const IconTowel = icon('Towel');
/**
 * Without a label it counts as decoration, and the tests expect a query for its `testID` to find
 * nothing. A test that needs to find such an icon should give it an `aria-label`.
 */
export const IconTrash = icon('Trash');
export const IconTrashFilled = icon('TrashFilled');
export const IconTrip = icon('Trip');
export const IconTwitterSecondary = icon('TwitterSecondary');
export const IconVacation = icon('Vacation');
export const IconValidate = icon('Validate');
/**
 * With an `aria-label` it is exposed as an image of that name: `aria-label="Verified"` is found by
 * the role `img` and the name `Verified`.
 */
export const IconVerified = icon('Verified');
export const IconVisibilityCustom = icon('VisibilityCustom');
export const IconVisibilityLock = icon('VisibilityLock');
export const IconVisibilityPublic = icon('VisibilityPublic');
export const IconWarning = icon('Warning');
export const IconWarningOutline = icon('WarningOutline');
export const IconWarningTriangle = icon('WarningTriangle');
export const IconWarningTriangleOutline = icon('WarningTriangleOutline');
export const IconWashingMachine = icon('WashingMachine');
export const IconWavingHand = icon('WavingHand');
export const IconWavingHandOutlined = icon('WavingHandOutlined');
export const IconWhatsapp = icon('Whatsapp');
export const IconWhatsappSecondary = icon('WhatsappSecondary');
export const IconWheelChair = icon('WheelChair');
/**
 * The row test starts from the keys of `DRAWINGS`, so an export with no row there is not rendered
 * by it and needs a test of its own.
 */
export const IconWifiHigh = icon('WifiHigh');

// The mascot, whose drawings load when first shown.
export {
  IconMibbleAdsHeart,
  IconMibbleBarrow,
  IconMibbleBricks,
  IconMibbleCalendar,
  IconMibbleCarrot,
  IconMibbleCheckDocument,
  IconMibbleCheckPaper,
  IconMibbleError,
  IconMibbleHand1,
  IconMibbleHand2,
  IconMibbleHand3,
  IconMibbleHappyComment,
  IconMibbleHeart,
  IconMibbleHeart2,
  IconMibbleHeartJar,
  IconMibbleHeartLabel,
  IconMibbleHeartTag,
  IconMibbleHiddenEyes,
  IconMibbleHouse,
  IconMibbleHouseLove,
  IconMibbleImage,
  IconMibbleIsland,
  IconMibbleKey,
  IconMibbleLetter,
  IconMibbleLocationLoveMarker,
  IconMibbleLocationMarker,
  IconMibbleLockHeart,
  IconMibbleLocker,
  IconMibbleMagnifyingGlass,
  IconMibbleMountains,
  IconMibbleOK,
  IconMibbleParty,
  IconMibbleSepa,
  IconMibbleStar,
  IconMibbleThumbUp,
  IconMibbleThumbUpTie,
  IconMibbleTrio,
  IconMibbleTristoune,
} from '../illustrations/illustrations';
