#pragma once

#include "ui/screens/UIBase.h"

class Label;
class Sprite;
struct VersusInfo;
namespace Unit {
class ScrollViewUI;
}
namespace Versus {
struct MatchPoint;
}

/// One of the user's latest matches: the opponent, the score, and the points that it brought. If the match decided on a
/// promotion or demotion, the row says how that ended, and shows no points.
class VersusLatesMatchListItemUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Null leaves the row empty.
  void Apply(const Versus::MatchPoint* point);

 private:
  Ref<Object> go_NonGroup, go_PlayerScoreGroup;
  Ref<Sprite> sprite_TeamSymbol, sprite_NationalFlag, sprite_PointBG;
  Ref<Label> label_TeamName, label_Result, label_Score, label_Point;
};

/// How the user's team has done this week, beside its latest matches.
class VersusHistoryRecordTeamInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const VersusInfo& info);

 private:
  void SetRecentGamesList(const std::vector<Versus::MatchPoint>& matches);

  Ref<Label> label_TeamName, label_SeasonPoint;
  /// Wins, losses, draws, rate and streak; then the batters' four figures and the pitchers' three.
  std::vector<Ref<Label>> label_Value;
  Ref<Unit::ScrollViewUI> uiList;
};
