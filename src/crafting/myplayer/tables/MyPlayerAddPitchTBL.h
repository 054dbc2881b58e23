#pragma once

#include "app/tables/Table.h"

struct MyPlayerAddPitchData {
  bool isAdd() const { return isAddData == 1; }

  /// The hand and the delivery (overhand, sidearm or underhand): `handPitch` of the player's card, plus 1.
  int form = 0;
  int pitchingType = 0, pitchingID = 0, isAddData = 0;
  std::array<int, 4> pitchStat{};
};

/// How user-created players throw each kind of pitch (`pitchingType`), such as the slider: which pitch it is
/// (`pitchingID`) and how good it is, by the player's hand and delivery.
class MyPlayerAddPitchTBL : public ListTable<MyPlayerAddPitchTBL, MyPlayerAddPitchData> {
 public:
  static const MyPlayerAddPitchData* GetPitchingData(int form, int pitchingType);
  /// 0 for an unknown pitch.
  static int GetPitchingType(int form, int pitchingID);
  static bool GetIsEnableAdd(int form, int pitchingType);

 private:
  MyPlayerAddPitchData ReadRow(const Row& row) override;
};
