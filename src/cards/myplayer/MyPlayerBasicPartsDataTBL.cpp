/*
 * Reads the table of shared model parts and finds a part's id by its type and type of face.
 * `subSection` plays no role in the search, and equipment is found with -1 as the type of face.
 */
#include "cards/myplayer/MyPlayerBasicPartsDataTBL.h"

TABLE(MyPlayerBasicPartsDataTBL)

int MyPlayerBasicPartsDataTBL::GetPartUID(MyPlayerBasicPartsData::TYPE type, int faceType) {
  auto* part = FindRow([&](const auto& row) { return row.partType == type && row.faceType == faceType; });
  return part ? part->partUID : -1;
}

MyPlayerBasicPartsData MyPlayerBasicPartsDataTBL::ReadRow(const Row& row) {
  return {.partType = row.Enum<MyPlayerBasicPartsData::TYPE>(0),
          .subSection = row.Int(1),
          .faceType = row.Int(2),
          .partUID = row.Int(3)};
}
