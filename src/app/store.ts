import { createClients } from '@/services/createClients';
import { createStore } from './createStore';
import { features } from './features';

export default createStore(features, createClients());
