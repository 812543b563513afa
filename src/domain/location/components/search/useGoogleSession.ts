import { useState } from 'react';
import { v4 as uuid } from 'uuid';
import { GeolocationServiceGoogle } from '../../geocoding/GeolocationServiceGoogle';
import type { GooglePrediction } from '../../model/Prediction';

/** Google bills the suggestions of a search and the details that end it as one session: the next needs a new token. */
export function useGoogleSession() {
  const [sessionToken, setSessionToken] = useState(() => uuid());

  async function getGoogleDetails(prediction: GooglePrediction) {
    const result = await GeolocationServiceGoogle.getLocationDetails(
      { placeId: prediction.id, sessionToken },
      prediction,
    );
    setSessionToken(uuid());
    return result;
  }

  return { sessionToken, getGoogleDetails };
}
