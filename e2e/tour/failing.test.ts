import { tour } from './tour';

tour('every route, while every request fails', { name: 'failing', language: 'fr', system: 'android', isFailing: true });
