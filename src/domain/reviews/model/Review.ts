type ValueOf<Values> = Values[keyof Values];

/** Only an accepted review is public: the others are shown, dimmed, to their two parties. */
export const ReviewStatus = {
  ACCEPTED: 'accepted',
  WAITING_FOR_MODERATION: 'waiting_for_moderation',
  /** Held back until the reviewed member has written one in return. */
  WAITING_FOR_BACK_REVIEW: 'waiting_for_back_review',
  DELETED: 'deleted',
} as const;
export type ReviewStatus = ValueOf<typeof ReviewStatus>;

const ReviewType = { CLASSIC: 'classic', DUO: 'duo' } as const;
type ReviewType = ValueOf<typeof ReviewType>;

export const ReviewCategory = { AD: 'ad', BOOKING: 'booking', MEMBER: 'member' } as const;
export type ReviewCategory = ValueOf<typeof ReviewCategory>;

/** The side of a booking on which the writer stands. */
export const ReviewMemberType = { TENANT: 'tenant', OWNER: 'owner' } as const;
export type ReviewMemberType = ValueOf<typeof ReviewMemberType>;

export const ReviewQuestionId = {
  BOOKING_AS_TENANT_HOUSING_STRENGTH: 'booking_as_tenant_housing_strength',
  BOOKING_AS_TENANT_LOCATION: 'booking_as_tenant_location',
  BOOKING_AS_TENANT_OWNER_QUALITIES: 'booking_as_tenant_owner_qualities',
  BOOKING_AS_OWNER_TENANT_QUALITIES: 'booking_as_owner_tenant_qualities',
} as const;
export type ReviewQuestionId = ValueOf<typeof ReviewQuestionId>;

/** Whether a question is about the person or about the home. */
export type QuestionGroup = 'member' | 'house';

interface ReviewQuestionAnswer {
  /** What readers are shown. In a review being sent, a predefined answer carries its id here. */
  text: string;
  /** False for the member's own words. */
  isDefined: boolean;
}

export interface AnsweredQuestion {
  questionId: string;
  questionAnswers: ReviewQuestionAnswer[];
}

interface AuthorNames {
  firstName: string;
  lastName: string;
  fullName: string;
  gender?: 'female' | 'male';
}

/** In the shape of a `User`, so that `normalizePerson` takes it. */
export interface ReviewAuthor extends AuthorNames {
  uuid: string;
  picture?: string;
  hasPicture: boolean;
}

interface ReviewFields {
  id: string;
  type: ReviewType;
  category: ReviewCategory;
  status: ReviewStatus;
  rating?: number;
  text: string;
  createdAt: string;
  reply?: { text: string; createdAt: string };
  /** The id of the ad that it is about. */
  externalId?: string;
  externalMetadata?: { title: string; pictureUrl?: string };
  /** The id of the booking that it is about. */
  unicityId?: string;
}

export interface ReviewResponse extends ReviewFields {
  memberFrom?: AuthorNames & { id: string; pictureUrl?: string };
  answers?: (AnsweredQuestion & { questionCategory?: string })[];
}

export interface Review extends ReviewFields {
  memberFrom: ReviewAuthor;
  /** In each group, by question id. */
  answers?: Partial<Record<QuestionGroup, Record<string, ReviewQuestionAnswer[]>>>;
}

/** The review of a stay, as it is posted. */
export interface NewReview {
  unicityId: string;
  category: typeof ReviewCategory.BOOKING;
  rating: number;
  text: string;
  answers?: AnsweredQuestion[];
}

export interface ReviewQuestion {
  /** A `ReviewQuestionId`, or that of a question which this version doesn't know. */
  id: string;
  definedAnswers: { id: string; text: string }[];
}

export interface ReviewQuestionResponse {
  id: string;
  category?: string;
  defined_answers: ReviewQuestion['definedAnswers'];
}

export type ReviewQuestions = Partial<Record<QuestionGroup, ReviewQuestion[]>>;

declare module '@/navigation/FeatureTypes' {
  interface FeatureTypes {
    Review: Review;
  }
}
