import { CategoryEnum } from '@/core/classified/CategoryEnum';
import type { NewClassified } from '@/domain/classified/model/records/NewClassified';
import {
  getMainAttributes,
  getSecondaryAttributes,
} from '@/domain/classified-sections/components/attributes/attributesByCategory';
import { ClassifiedAttributesList } from '@/domain/classified-sections/components/attributes/ClassifiedAttributesSection';
import { classifiedDetailT } from '@/domain/classified-sections/components/texts';
import { METRICS } from '@/theme/tokens';
import { Column } from '@/ui/layout/Column';
import { AddressBlock } from '../ad/AddressBlock';
import { Description } from '../ad/Description';
import { SectionTitle, Separator } from '../sectionLayout';

type Props = { ad: NewClassified };

const { VACATIONS_RENTALS } = CategoryEnum;
const ATTRIBUTES = [...getMainAttributes(VACATIONS_RENTALS), ...getSecondaryAttributes(VACATIONS_RENTALS)];

export function ClassifiedAttributesSection({ ad }: Props) {
  if (!ATTRIBUTES.some((name) => ad[name])) return null;
  return (
    <>
      <Column gap={METRICS.SPACING_24}>
        <SectionTitle>{classifiedDetailT('attributesSection.title', { count: ATTRIBUTES.length })}</SectionTitle>
        <ClassifiedAttributesList ad={ad} />
      </Column>
      <Separator />
    </>
  );
}

export function ClassifiedDescriptionSection({ ad: { description } }: Props) {
  if (!description) return null;
  return (
    <>
      <Column gap={14}>
        <SectionTitle>{classifiedDetailT('descriptionSection.title')}</SectionTitle>
        <Description text={description} />
      </Column>
      <Separator />
    </>
  );
}

export const AddressSection = ({ ad }: Props) => <AddressBlock coordinate={ad.location?.coordinate} />;
