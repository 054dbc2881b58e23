#pragma once

#include "team/editor/SetInfo.h"
#include "ui/screens/UIBase.h"

class Label;
class PlayerBase;
class RosterChoiceBoxUI;
class ScrollView;

/// The batters to choose from, the best by the chosen stat first.
class HomerunLineupInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Proposes the card with that unique id, if it is among them; else the first.
  void RefreshLineup(std::vector<Ptr<PlayerBase>> batters, int preferredID = 0);
  void SetSelectCard(int uniqueID);

  /// With 0 when there is no batter.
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
