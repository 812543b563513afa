import { tour } from './tour';

tour('every route, in English on an iPhone', { name: 'english', language: 'en', system: 'ios' });
