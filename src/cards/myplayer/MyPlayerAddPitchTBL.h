#pragma once

#include "app/tables/Table.h"

struct MyPlayerAddPitchData {
  bool isAdd() const { return isAddData == 1; }

  /// One number for the throwing hand and the delivery (overhand, sidearm or underhand): `handPitch` of the player's
  /// card, plus 1.
  int form = 0;
  int pitchingType = 0, pitchingID = 0, isAddData = 0;
  std::array<int, 4> pitchStat{};
};

/// The pitches of user-created players. A right-hander's slider and a left-hander's are of the same kind
/// (`pitchingType`), but different pitches (`pitchingID`). How good they are depends on the delivery, too.
class MyPlayerAddPitchTBL : public ListTable<MyPlayerAddPitchTBL, MyPlayerAddPitchData> {
 public:
  static const MyPlayerAddPitchData* GetPitchingData(int form, int pitchingType);
  /// 0 for an unknown pitch.
  static int GetPitchingType(int form, int pitchingID);
  static bool GetIsEnableAdd(int form, int pitchingType);

 private:
  MyPlayerAddPitchData ReadRow(const Row& row) override;
};
