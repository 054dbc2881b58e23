#pragma once

#include "app/tables/Table.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "match/actors/SpecialMotion.h"

struct MyPlayerCameraData {
  int height = 0;
  /// The choice that the user is making.
  MyCostumeType myCostumeType = MyCostumeType::NONE;
  /// What the player does while the user makes that choice: a `SpecialMotion::MOTIONTYPE`. Any number above
  /// `PLAYMOTION` means `PLAYMOTION`.
  int motionType = 0;
  Vec3 pos{0};
  float fov = 0;
};

/// The camera's position while the user designs a player, by the choice that they are making and by the height of the
/// player.
class MyPlayerCameraDataTBL : public ListTable<MyPlayerCameraDataTBL, MyPlayerCameraData> {
 public:
  static const MyPlayerCameraData* GetDicByHeight(int height, MyCostumeType costumeType);

 private:
  MyPlayerCameraData ReadRow(const Row& row) override;
};
