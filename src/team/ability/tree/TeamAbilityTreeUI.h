#pragma once

#include "team/ability/TeamAbilityTypes.h"
#include "ui/screens/UIBase.h"

class Grid;
class ScrollView;
class TeamAbilityItem;
class TeamAbilityTreeLine;

/// The badges of the batters or of the pitchers in their cells, joined by the lines that unlock them.
class TeamAbilityTreeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Only a change of side scrolls back to the top.
  void Apply(TeamAbilityType type);

  /// Called when the selection has changed.
  Callback<> onClickItem;

 private:
  void SetTree(TeamAbilityType type);
  void SetLine(TeamAbilityType type);

  Ref<ScrollView> scrollVeiw;
  Ref<Grid> grid;
  Ref<Object> go_Lines, itemPrefab, linePrefab;
  TeamAbilityType curType = TeamAbilityType::None;
  /// The cells of the tree, row after row.
  std::vector<Ref<TeamAbilityItem>> treeDatas;
  std::vector<Ref<TeamAbilityTreeLine>> lstTreeLine;
};
