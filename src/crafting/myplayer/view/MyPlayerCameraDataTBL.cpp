/*
 * Reads the camera table and finds the row for a height and a choice.
 */
#include "crafting/myplayer/view/MyPlayerCameraDataTBL.h"

TABLE(MyPlayerCameraDataTBL)

const MyPlayerCameraData* MyPlayerCameraDataTBL::GetDicByHeight(int height, MyCostumeType costumeType) {
  // Both values have to match exactly; a height without a row of its own gives null, which callers
  // check.
  return FindRow([&](const auto& row) { return row.height == height && row.myCostumeType == costumeType; });
}

MyPlayerCameraData MyPlayerCameraDataTBL::ReadRow(const Row& row) {
  return {.height = row.Int(0),
          .myCostumeType = row.Enum<MyCostumeType>(1),
          .motionType = row.Int(2),
          .pos = {row.Float(3), row.Float(4), row.Float(5)},
          .fov = row.Float(6)};
}
