#pragma once

#include "league/MatchTypes.h"

class CardUI;
class Label;
class Sprite;
namespace Match {
class TeamInfo;
}
namespace Versus {
struct MatchTeam;
}
namespace Unit {
class TeamPowerUnitUI;
}

/// One team before the first pitch: its starter, its names and its power. Any of the widgets may be left out.
class MatchStartTeamInfo : public Component {
 public:
  void Describe(Fields& f) override;
  void Apply(const Match::TeamInfo& teamInfo);
  /// Shows one side of a friendly match, whose power is not known.
  void Apply(const Versus::MatchTeam& team, Match::FieldType side);

 protected:
  void OnCreate() override;

 private:
  Ref<Label> label_FieldType, label_TeamName, label_PlayerName, label_TeamPowerValue;
  Ref<Sprite> sprite_Nation, sprite_TeamColor, sprite_TeamLogo;
  Ref<Object> RootFrontCard;
  Ref<Unit::TeamPowerUnitUI> uiTeamPower;
  Ref<CardUI> uiCardItem;
};
