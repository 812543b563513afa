import type { User } from '@/core/member/User';

export interface PriceAlertResponse {
  uuid: string;
  /** In whole units of the ad's currency. */
  price: number;
  /** This and `member` are resource paths that end in a uuid. */
  classified: string;
  member: string;
  /** Shown as it is. */
  sentAt: string;
}

/** The price at which a member would buy. Here `classified` and `member` are bare uuids. */
export interface PriceAlert extends PriceAlertResponse {
  /** Looked up for the alerts of other members only. */
  user?: User;
}

declare module '@/services/catalogue/Answers' {
  interface Answers {
    listPriceAlert: PriceAlertResponse[];
    createPriceAlert: PriceAlertResponse;
    updatePriceAlert: PriceAlertResponse;
  }
}

export const uriToUuid = (uri: string) => uri.slice(uri.lastIndexOf('/') + 1);

export const normalizePriceAlert = (alert: PriceAlertResponse, user?: User): PriceAlert => ({
  ...alert,
  classified: uriToUuid(alert.classified),
  member: uriToUuid(alert.member),
  user,
});

export const normalizePriceAlertList = (alerts: PriceAlertResponse[], users?: User[]) =>
  alerts.map((alert) =>
    normalizePriceAlert(
      alert,
      users?.find(({ uuid }) => uuid === uriToUuid(alert.member)),
    ),
  );
