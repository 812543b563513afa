export interface EquipmentGroup {
  category: string;
  equipments: { name: string; position: number }[];
}

export interface QuestionResponse {
  id: string;
  conversationId: string;
  topic: string;
  start: string | null;
  end: string | null;
}

export interface PendingBookingInvite {
  /** The booking's uuid. */
  id: string;
  hostFullName: string;
  city: string;
  start: string;
  end: string;
}
