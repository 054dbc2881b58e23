#pragma once

#include "app/tables/Table.h"
#include "crafting/myplayer/MyPlayerBase.h"
#include "match/actors/SpecialMotion.h"

struct MyPlayerCameraData {
  int height = 0;
  /// What is being chosen.
  MyCostumeType myCostumeType = MyCostumeType::NONE;
  /// What he does meanwhile; anything above `PLAYMOTION` is that too.
  int motionType = 0;
  Vec3 pos{0};
  float fov = 0;
};

/// Where the camera stands before the user's own player, by his height.
class MyPlayerCameraDataTBL : public ListTable<MyPlayerCameraDataTBL, MyPlayerCameraData> {
 public:
  static const MyPlayerCameraData* GetDicByHeight(int height, MyCostumeType costumeType);

 private:
  MyPlayerCameraData ReadRow(const Row& row) override;
};
