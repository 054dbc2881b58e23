#pragma once

#include "ui/screens/UIBase.h"

class ProgressBar;
class MatchSkillInfo;
namespace Match {
class Player;
}
namespace Unit {
class PlayerBaseUI;
class PlayerPitchRankUI;
class PlayerPositionRankUI;
}  // namespace Unit

/// One of the two players in a substitution: the one who would go out, or the one who would come in.
class MatchChangePlayerInfoBoxUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Without a player it asks the user to pick one, or says why none can come.
  void Apply(const Ref<Match::Player>& player, bool isPitcher, bool isImpossibleChange);

 private:
  Ref<Unit::PlayerBaseUI> unit_PlayerBase;
  Ref<Unit::PlayerPositionRankUI> unit_PositionRank;
  Ref<Unit::PlayerPitchRankUI> unit_PitchRank;
  Ref<ProgressBar> progress_Stamina;
  Ref<MatchSkillInfo> skillInfo;
  Ref<Object> go_NullGroup, go_NullPitcherGroup;
};
