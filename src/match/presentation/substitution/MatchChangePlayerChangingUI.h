#pragma once

#include "match/presentation/substitution/CacheData.h"
#include "ui/screens/UIBase.h"

class BaseFrameUI;
class Button;
class Label;
class MatchChangePlayerInfoBoxUI;
class ScrollView;
namespace Unit {
class PlayerStatCompareUI;
}

namespace MatchPlayerChange {

class ChangeRow;

/// Lets the user try substitutions, compare the players, and confirm all changes at once.
class MatchChangePlayerChangingUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Enter();
  void Exit();

  Callback<const Match::ChangeList&> onChangeCompelte;

 private:
  using Rows = std::vector<Ref<ChangeRow>>;

  void OnUpdate() override;
  void Refresh();
  void RefreshBench(bool isPitcher);
  void OnSelect(const Slot& slot);
  void OnChange();
  void OnChangeReset();
  void OnChangeCompelte();

  Ref<BaseFrameUI> unit_BoxFrame;
  /// The rows of the side at bat and of the side in the field, in the order of `MatchChangeManager::mainPlayers`.
  Rows offenceRows, defenceRows;
  Rows benchRows;
  Ref<ScrollView> scrollView_Object;
  Ref<MatchChangePlayerInfoBoxUI> item_OutPlayerInfo, item_InPlayerInfo;
  Ref<Unit::PlayerStatCompareUI> item_Compare;
  Ref<Object> group_Single, group_Multy, go_ImpossibleChange, go_EmptyBench;
  Ref<Label> label_Timer;
  Ref<Button> button_Confirm, button_Reset;
  CacheData cacheData;
};

}  // namespace MatchPlayerChange
