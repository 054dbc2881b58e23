#pragma once

#include "ui/look/UIColor.h"
#include "ui/screens/UIBase.h"

class GameObjectPool;
class ScrollView;
class TeamRecord;
namespace Match {
class GameSituation;
}

/// The notes under a box score: who struck batters out, who hit for extra bases, stole or erred.
class MatchSituationTextUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Either team's record may be null.
  void Apply(const Match::GameSituation& gameSituation, const TeamRecord* teamRec, const TeamRecord* otherRec);
  void RefreshSort();

  Callback<> onClickButton;

 private:
  void AddSection(StringId name, std::span<const std::string> entries);
  void AddLine(const std::string& text);
  void OnClickButton();

  Ref<ScrollView> sv;
  Ref<Object> grid, goPrefab;
  Ref<GameObjectPool> goPool;
};
