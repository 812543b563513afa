import { adcreation } from './catalogues/en/adcreation';
import { categories } from './catalogues/en/categories';
import { categorymodal } from './catalogues/en/categorymodal';
import { classifiedfiltersscreen } from './catalogues/en/classifiedfiltersscreen';
import { clothingsizes } from './catalogues/en/clothingsizes';
import { componentsSvgs } from './catalogues/en/componentsSvgs';
import { countries } from './catalogues/en/countries';
import { editClassifiedCalendarWebview } from './catalogues/en/editClassifiedCalendarWebview';
import { errorService } from './catalogues/en/errorService';
import { featureFlag } from './catalogues/en/featureFlag';
import { galleryLimitedPermission } from './catalogues/en/galleryLimitedPermission';
import { materialselectcountryinput } from './catalogues/en/materialselectcountryinput';
import { myclassifiedsoptionsmodal } from './catalogues/en/myclassifiedsoptionsmodal';
import { priceCardInput } from './catalogues/en/priceCardInput';
import { profildetailscreen } from './catalogues/en/profildetailscreen';
import { pushnotifications } from './catalogues/en/pushnotifications';
import { textfieldvalidator } from './catalogues/en/textfieldvalidator';
import { userlistscreen } from './catalogues/en/userlistscreen';

export const englishCatalogues = {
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
