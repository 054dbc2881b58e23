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

  /// Changes nothing if `isPitcher` doesn't fit the kind of the record.
  void Apply(const Ptr<IRecord>& record, bool isPitcher, int slotNo, bool isUserTeamMark);

 private:
  /// Shows the pitcher's decision, such as a win, in place of a number.
  void SetPitcherTitle(const PitcherRecord& record);
};
