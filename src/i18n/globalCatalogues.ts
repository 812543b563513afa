import { adcreation } from './catalogues/adcreation';
import { categories } from './catalogues/categories';
import { categorymodal } from './catalogues/categorymodal';
import { classifiedfiltersscreen } from './catalogues/classifiedfiltersscreen';
import { clothingsizes } from './catalogues/clothingsizes';
import { componentsSvgs } from './catalogues/componentsSvgs';
import { countries } from './catalogues/countries';
import { editClassifiedCalendarWebview } from './catalogues/editClassifiedCalendarWebview';
import { errorService } from './catalogues/errorService';
import { featureFlag } from './catalogues/featureFlag';
import { galleryLimitedPermission } from './catalogues/galleryLimitedPermission';
import { materialselectcountryinput } from './catalogues/materialselectcountryinput';
import { myclassifiedsoptionsmodal } from './catalogues/myclassifiedsoptionsmodal';
import { priceCardInput } from './catalogues/priceCardInput';
import { profildetailscreen } from './catalogues/profildetailscreen';
import { pushnotifications } from './catalogues/pushnotifications';
import { textfieldvalidator } from './catalogues/textfieldvalidator';
import { userlistscreen } from './catalogues/userlistscreen';

/** The texts that are shared by screens, or read outside of any, by namespace. */
const namespaces = {
  adcreation,
  categories,
  categorymodal,
  classifiedfiltersscreen,
  clothingsizes,
  componentsSvgs,
  countries,
  editClassifiedCalendarWebview,
  errorService,
  featureFlag,
  galleryLimitedPermission,
  materialselectcountryinput,
  myclassifiedsoptionsmodal,
  priceCardInput,
  profildetailscreen,
  pushnotifications,
  textfieldvalidator,
  userlistscreen,
};

export type GlobalCatalogues = { [Name in keyof typeof namespaces]: (typeof namespaces)[Name]['fr'] };

const inLanguage = (language: 'fr' | 'en') =>
  Object.fromEntries(Object.entries(namespaces).map(([name, texts]) => [name, texts[language]]));

export const loadFrenchTranslations = () => inLanguage('fr');
export const loadEnglishTranslations = () => inLanguage('en');
