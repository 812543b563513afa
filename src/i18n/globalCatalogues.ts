import { adcreation } from './catalogues/fr/adcreation';
import { categories } from './catalogues/fr/categories';
import { categorymodal } from './catalogues/fr/categorymodal';
import { classifiedfiltersscreen } from './catalogues/fr/classifiedfiltersscreen';
import { clothingsizes } from './catalogues/fr/clothingsizes';
import { componentsSvgs } from './catalogues/fr/componentsSvgs';
import { countries } from './catalogues/fr/countries';
import { editClassifiedCalendarWebview } from './catalogues/fr/editClassifiedCalendarWebview';
import { errorService } from './catalogues/fr/errorService';
import { featureFlag } from './catalogues/fr/featureFlag';
import { galleryLimitedPermission } from './catalogues/fr/galleryLimitedPermission';
import { materialselectcountryinput } from './catalogues/fr/materialselectcountryinput';
import { myclassifiedsoptionsmodal } from './catalogues/fr/myclassifiedsoptionsmodal';
import { priceCardInput } from './catalogues/fr/priceCardInput';
import { profildetailscreen } from './catalogues/fr/profildetailscreen';
import { pushnotifications } from './catalogues/fr/pushnotifications';
import { textfieldvalidator } from './catalogues/fr/textfieldvalidator';
import { userlistscreen } from './catalogues/fr/userlistscreen';
import { englishCatalogues } from './englishCatalogues';

/** The texts that are shared by screens, or read outside of any, by namespace. */
const frenchCatalogues = {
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

export type GlobalCatalogues = typeof frenchCatalogues;

export const loadFrenchTranslations = () => ({ ...frenchCatalogues });

/** Every phone needs the French texts, since English falls back on them; the English ones load when one is first read. */
export const loadEnglishTranslations = () =>
  Object.defineProperties(
    {},
    Object.fromEntries(
      Object.keys(frenchCatalogues).map((name) => [
        name,
        { enumerable: true, get: () => englishCatalogues[name as keyof GlobalCatalogues] },
      ]),
    ),
  );
