/*
 * Defines the amenities of an ad and converts whole lists of them, dropping the items that aren't
 * known instead of refusing the list.
 */
import { byValue, oneOf, optionsOf } from '@/core/wireEnum';
import { equipmentText } from './texts';

/** `NO_EQUIPMENTS` is a choice too: that of an owner who says that there are none. */
export const Equipment = {
  BEDDING: 'bedding',
  FREE_PARKING: 'freeParking',
  FREE_WIFI: 'freeWifi',
  PETS_ALLOWED: 'petsAllowed',
  PMR_ACCESS: 'pmrAccess',
  SWIMMING_POOL: 'swimmingPool',
  TOWELS: 'towels',
  GARDEN: 'garden',
  BALCONY: 'balcony',
  WASHING_MACHINE: 'washingMachine',
  DRYER: 'dryer',
  CLEANING: 'cleaning',
  AIR_CONDITIONING: 'airConditioning',
  NO_EQUIPMENTS: 'noEquipments',
} as const;
export type Equipment = (typeof Equipment)[keyof typeof Equipment];

const normalizeEquipment = oneOf(Equipment);
const toEquipmentResponse = oneOf(Equipment, 'unknown' as const);

/**
 * An unknown item becomes an empty array, which `flatMap` removes. Order and duplicates stay:
 * 'freeWifi', 'sauna', 'freeWifi' gives 'freeWifi' twice.
 */
export const normalizeEquipments = (list: readonly unknown[]) => list.flatMap((item) => normalizeEquipment(item) ?? []);
export const toEquipmentListResponse = (list: readonly Equipment[]) =>
  list.map(toEquipmentResponse).filter((item) => item !== 'unknown');

/**
 * The options follow the order of `Equipment`: `NO_EQUIPMENTS`, declared last of fourteen, is at
 * index 13.
 */
export const EquipmentOptionsList = optionsOf(Equipment, equipmentText);
export const EquipmentOptionsDict = byValue(EquipmentOptionsList);
