#pragma once

#include "league/MatchTypes.h"
#include "ui/screens/UIBase.h"

class Label;
namespace Match {
class Player;
}
namespace Unit {
class PlayerBaseUI;
class TeamInfoUI;
}  // namespace Unit

/// The banner for one `TurnResult`, such as a strikeout. Its layout's animation ends by hiding it.
class MatchHitResultItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Without a player it names nobody.
  void Set(const Ref<Match::Player>& player, int teamID);
  void SetRecord(const std::string& text);

  Match::TurnResult enum_Result = Match::TurnResult::Max;

 private:
  void EndAnimation() { SetActive(false); }

  Ref<Label> label_Record;
  Ref<Unit::TeamInfoUI> unit_TeamInfo;
  Ref<Unit::PlayerBaseUI> unit_PlayerBase;
};
