import { tour } from './tour';

tour('every route, in French on Android', { name: 'french', language: 'fr', system: 'android' });
