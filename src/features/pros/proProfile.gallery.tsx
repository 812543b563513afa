import { useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { ProJob, ProProfile } from '@/domain/members/model/pro/ProProfile';
import type { ProProfileReview } from '@/domain/members/model/pro/ProProfileReview';
import { ProProfileAnswerModal } from '@/domain/pros/components/reviews/ProProfileAnswerModal';
import { ReviewItem } from '@/domain/pros/components/reviews/ReviewItem';
import { ReviewsList } from '@/domain/pros/components/reviews/ReviewsList';
import { useAnswerSheet } from '@/domain/pros/components/reviews/useAnswerSheet';
import { ProProfileActiveModal, ProProfileDeletedModal } from '@/domain/pros/components/statusSheets';
import { useCurrentProProfile } from '@/domain/pros/hooks/useCurrentProProfile';
import { proTracking } from '@/domain/pros/model/proTracking';
import { requestReviewPage } from '@/domain/pros/store/profile/requestReviewPage';
import { IconCheck } from '@/theme/icons/icons';
import { COLORS } from '@/theme/tokens';
import { Button } from '@/ui/button/Button';
import { GalleryPage } from '@/ui/gallery/GalleryPage';
import { Specimen } from '@/ui/gallery/Specimen';
import { TextList } from '@/ui/text/TextList';
import { PillInput } from './jobs/PillInput';

const review: ProProfileReview = {
  id: 'sample',
  profileId: 'jeanne',
  memberId: 'paul',
  rating5: 1,
  comment: 'Le chantier a commencé avec un mois de retard.',
  dateOfExperience: '2024-03-10T12:00:00Z',
  createdAt: '2024-04-02T12:00:00Z',
  status: 'published',
  answer: {
    id: 'answer',
    reviewId: 'sample',
    comment: 'Les tuiles nous ont été livrées tard, et j’en suis désolée.',
    createdAt: '2024-04-04T12:00:00Z',
    status: 'published',
  },
};

const advantages = [
  { text: 'Dix annonces en ligne, modifiables aussi souvent que vous le voulez', boldText: 'Dix annonces' },
  { text: 'En prime : deux boosters', boldText: 'deux boosters' },
];

export default function ProProfileGallery() {
  const profile = useCurrentProProfile();
  const [jobs, setJobs] = useState<ProJob[]>([{ id: 'plombier', label: 'Plombier' }]);

  return (
    <GalleryPage title="Pro profile">
      <Specimen name="Professions">
        <PillInput
          label="Métiers"
          placeholder="Ajouter un métier"
          helpText="Cinq au plus"
          value={jobs}
          onChange={setJobs}
        />
      </Specimen>
      <StatusSheets profile={profile} />
      <Specimen name="Lists">
        <TextList sentencesList={advantages} />
        <TextList isParsed sentencesList={advantages} listIcon={<IconCheck size={16} color={COLORS.BRAND} />} />
      </Specimen>
      <Specimen name="A review without its author, for a visitor">
        <ReviewItem review={review} proUserName="Jeanne de La Rochefoucauld" />
      </Specimen>
      {!!profile?.id && <OwnReviews proProfileId={profile.id} />}
    </GalleryPage>
  );
}

function StatusSheets({ profile }: { profile?: ProProfile }) {
  const [isAsking, setIsAsking] = useState(false);
  const [isOffline, setIsOffline] = useState(false);
  return (
    <Specimen name="Status sheets">
      <Button type="secondary" text="Go offline" onPress={() => setIsAsking(true)} />
      <ProProfileActiveModal
        isVisible={isAsking}
        setModalVisible={setIsAsking}
        disableAction={() => setIsOffline(true)}
        trackingData={proTracking(profile)}
      />
      <ProProfileDeletedModal
        isVisible={isOffline}
        setModalVisible={setIsOffline}
        enableAction={() => {}}
        onBackHomeButtonPressed={() => {}}
      />
    </Specimen>
  );
}

/** The professional has one of every kind. */
function OwnReviews({ proProfileId }: { proProfileId: string }) {
  const dispatch = useDispatch();
  const { answerAction, answerSheet } = useAnswerSheet(proProfileId);
  useEffect(() => void dispatch(requestReviewPage(proProfileId)), [dispatch, proProfileId]);

  return (
    <Specimen name="Own reviews">
      <ReviewsList proProfileId={proProfileId} isMyProfile answerAction={answerAction} />
      <ProProfileAnswerModal {...answerSheet} />
    </Specimen>
  );
}
