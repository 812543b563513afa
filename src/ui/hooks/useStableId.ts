import { useState } from 'react';
import { v4 as uuid } from 'uuid';

/** `const [id] = useStableId()`: a random UUID, kept for the component's life. */
export const useStableId = (): readonly [id: string, ...unknown[]] => useState(() => uuid());
