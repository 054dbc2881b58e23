#pragma once

#include "cards/rosters/SetInfo.h"
#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
class RosterChoiceBoxUI;
class ScrollView;

/// The batters to choose from, those with the best value in the chosen stat first.
class HomerunLineupInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Lists the batters, and selects the card with that unique id, or else the first.
  void RefreshLineup(std::vector<Ptr<PlayerBase>> batters, int preferredID = 0);
  void SetSelectCard(int uniqueID);

  /// Called with the unique id of the selected card; 0 if there is no batter.
  Callback<int> onClickLineupCard;

 private:
  void OnClickSort();

  Ref<ScrollView> uiScrollView;
  Ref<Object> uiGrid, cell;
  Ref<Label> label_Sort;
  Ref<RosterChoiceBoxUI> uiSortBox;
  std::vector<Ptr<PlayerBase>> playerDisplayData;
  TeamManage::PlayerSortType currSortType = TeamManage::PlayerSortType::Power;
};
