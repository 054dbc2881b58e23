#pragma once

#include "app/tables/Table.h"
#include "cards/PlayerEnums.h"

struct TutorialInGameLineupData {
  int TeamGroupID = 0, PlayerUID = 0;
  // The batting orders count from 1. The fields with `DH` are for games with a designated hitter.
  int DHBattingOrder = 0;
  PlayerPosition DHPosition = PlayerPosition::DH;
  int BattingOrder = 0;
  PlayerPosition Position = PlayerPosition::DH;
};

/// The players with whom each club plays the tutorial match.
class TutorialInGameLineupTBL : public ListTable<TutorialInGameLineupTBL, TutorialInGameLineupData> {
 public:
  static auto GetData(int groupID) { return FindRows(&TutorialInGameLineupData::TeamGroupID, groupID); }

 private:
  TutorialInGameLineupData ReadRow(const Row& row) override;
};
