#pragma once

#include "modes/results/PlayerRecordListItemUI.h"

class PitcherRecord;

/// One player's line of a box score.
class MatchPlayerRecordListItemUI : public PlayerRecordListItemUI {
 public:
  struct Column {
    UnitEnum::PlayerRecord type;
    StringId caption;
  };
  static std::span<const Column> Columns(bool isPitcher);

  /// A record of the other kind changes nothing.
  void Apply(const Ptr<IRecord>& record, bool isPitcher, int slotNo, bool isUserTeamMark);

 private:
  /// His decision takes the place of his number.
  void SetPitcherTitle(const PitcherRecord& record);
};
