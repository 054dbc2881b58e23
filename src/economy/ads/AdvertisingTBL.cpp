/*
 * Reads each row's type from column 0 and its value from column 1, and finds values by type.
 */
#include "economy/ads/AdvertisingTBL.h"

TABLE(AdvertisingTBL)

int AdvertisingTBL::GetDataValue(AdvertisingData::Type type) {
  const AdvertisingData* row = Find(type);
  return row ? row->value : 0;
}

AdvertisingData AdvertisingTBL::ReadRow(const Row& row) { return {row.Enum<AdvertisingData::Type>(0), row.Int(1)}; }
