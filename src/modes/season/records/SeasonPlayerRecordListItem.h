#pragma once

#include "modes/results/PlayerRecordListItemUI.h"

/// A row of a leader board; the user's players and the first three stand out.
class SeasonPlayerRecordListItem : public PlayerRecordListItemUI {
 public:
  void Describe(Fields& f) override;
  void SetBG(int slotNo, bool isUserTeamMark) override;

 private:
  Ref<Sprite> sprite_Rank;
};
