import { useSelector } from 'react-redux';
import type { RootState } from './storeAccess';

export const useTypedSelector = useSelector.withTypes<RootState>();
