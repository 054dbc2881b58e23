#pragma once

#include "economy/items/ItemDatas.h"
#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"

class Button;
class Label;
class MyPlayerBase;
class MyPlayerGrowAddUI;
class MyPlayerGrowPlayerStatUI;
class MyPlayerGrowSubStatUI;
class Toggle;
struct GrowthStep;
struct PositionStep;

namespace Unit {
class PlayerPositionRankUI;
}

/// Where the user's own player grows: by play points on the left tab, by what he learns on the right one.
class MyPlayerGrowUpStatGroupUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// The card must outlive its stay here.
  void Apply(const MyPlayerBase& card);
  /// The tab and what is selected there stay.
  void Refresh(const MyPlayerBase& card);

  Callback<const GrowthStep&> onclickOk;
  Callback<const std::vector<ItemDatas>&> onclickAddOk;
  /// Lessons, and the pitching type or the position that they teach.
  Callback<const ItemDatas&, int> onclickAddOk_Position;

 private:
  bool isPitcher() const;
  void OnClick_PlayerStat() { ShowTab(true); }
  void OnClick_SubStat() { ShowTab(false); }
  void ShowTab(bool isAbilityTab);
  /// `isListing`: the items that he could use, in place of what he can do.
  void ShowItems(bool isListing);
  void SetButtons();

  void OnClick_OK();
  void GrowStat(const GrowthStep& step);
  void RaisePosition(const PositionStep& step);
  void OnClick_Add() { ShowItems(!isClickAddBtn); }
  void OnClick_AddOK();
  void AskToLearnPitch(const ItemDatas& lesson);
  void Ask(const Text& question, Callback<> onOk);

  std::vector<Ref<Toggle>> toggle_Menu;
  Ref<Label> label_SubStat, label_AddBtn, label_Head, label_HeadPoint;
  Ref<Object> go_Head, go_BatterPosRoot;
  Ref<Unit::PlayerPositionRankUI> playerPositionRankUI;
  Ref<Button> btn_Ok, btn_AddOk;
  Ref<MyPlayerGrowPlayerStatUI> playerStatUI;
  Ref<MyPlayerGrowSubStatUI> growSubStat;
  Ref<MyPlayerGrowAddUI> addUI;
  const MyPlayerBase* myPlayerBase = nullptr;
  bool isAbility = true, isClickAddBtn = false;
};
