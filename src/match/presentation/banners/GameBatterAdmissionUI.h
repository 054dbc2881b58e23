#pragma once

#include "match/presentation/hosts/PlayScreen.h"

class Label;
namespace Match {
struct GameSituationInfo;
}
namespace Unit {
class PlayerBaseUI;
class PlayerRecordUI;
}  // namespace Unit

/// Introduces the batter, with what he has done today.
class GameBatterAdmissionUI : public PlayScreen {
 public:
  void Describe(Fields& f) override;

  /// The batter's last three at-bats among these plays, the oldest first.
  static std::string ApplyTodaySituation(std::span<const Match::GameSituationInfo> entries);

 private:
  bool IsShownIn(StateType state) const override;
  void Apply() override;
  void ApplyTodayRecs();

  Ref<Unit::PlayerBaseUI> unit_PlayerBase;
  Ref<Unit::PlayerRecordUI> unit_PlayerRecs;
  Ref<Label> label_TodayRecs;
};
