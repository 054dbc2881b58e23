#pragma once

#include "app/tables/Table.h"

struct MyPlayerAddPitchData {
  bool isAdd() const { return isAddData == 1; }

  /// The pitching form: `handPitch` of the player's card, plus 1.
  int form = 0;
  int pitchingType = 0, pitchingID = 0, isAddData = 0;
  std::array<int, 4> pitchStat{};
};

/// Which pitch each pitching type becomes, depending on the pitching form of a user-created player.
class MyPlayerAddPitchTBL : public ListTable<MyPlayerAddPitchTBL, MyPlayerAddPitchData> {
 public:
  static const MyPlayerAddPitchData* GetPitchingData(int form, int pitchingType);
  /// 0 for an unknown pitch.
  static int GetPitchingType(int form, int pitchingID);
  static bool GetIsEnableAdd(int form, int pitchingType);

 private:
  MyPlayerAddPitchData ReadRow(const Row& row) override;
};
