export const IMAGE_SIZING_STEP = 100;

export const numberStepper = (step: number) => (value: number) => (Math.ceil(value / step) || 1) * step;

/** Widths are asked for in steps, so that screens share their copies of a picture. */
export const imageSizeStep = numberStepper(IMAGE_SIZING_STEP);
