#pragma once

#include "cards/rosters/TeamAbilityTypes.h"
#include "ui/screens/UIBase.h"

class Grid;
class ScrollView;
class TeamAbilityItem;
class TeamAbilityTreeLine;

/// The badges of the batters or of the pitchers as a tree, in which lines lead from each badge to those that need it.
class TeamAbilityTreeUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;

  /// Scrolls back to the top only when it changes between pitchers and batters.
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
