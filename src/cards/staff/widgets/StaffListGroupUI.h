#pragma once

#include "cards/lists/ListRowLook.h"
#include "cards/lists/PlayerListSortType.h"
#include "ui/screens/UIBase.h"

class StaffBase;
class Toggle;
namespace Unit {
class ScrollViewUI;
}

namespace TeamManage::PlayerInven {
GAME_ENUM(StaffSortType, int, None = -1, Team, Position, Name, Style, Grade, Roster, Stat, TeamEffect, Lock, Max)
}

/// The user's staff cards as a list to sort and to select from.
class StaffListGroupUI : public UIBase {
 public:
  using CardInfoGroup = TeamManage::PlayerInven::CardInfoGroup;
  using StaffSortType = TeamManage::PlayerInven::StaffSortType;

  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;

  /// Shows the cards, the highest grade first and none selected.
  void Apply(std::vector<Ptr<StaffBase>> list);
  /// Called after locks have changed: drops the selection and redraws these cards.
  void Adjust(const std::vector<int>& lstStaffUID);
  /// Sorts by that key, or reverses the order if the list is sorted by it already.
  void SortStaffs(StaffSortType type);
  Ptr<StaffBase> GetStaffData(int uid) const;
  /// The ids of those selected cards that are locked, or with `bLock` false those that are not.
  std::vector<int> GetListResultUID(bool bLock) const;
  bool CheckLockCard(bool bLock) const { return !GetListResultUID(bLock).empty(); }
  /// Whether a selected card is in a roster, or nothing is selected.
  bool CheckRosterCard() const;

  void OnClickCard(int uid);
  void OnClickAll();
  void OnClickCardInfoGroup();

  /// Called after every change of the selection with `CheckLockCard(true)`, `CheckLockCard(false)` and
  /// `CheckRosterCard()`.
  Callback<bool, bool, bool> onSetButton;

 private:
  void SetWrapContent(Object& item, int wrapIndex, int realIndex);
  void SetInfoUI(CardInfoGroup group);
  void RefreshButton();

  std::array<Ref<Object>, ToInt(StaffSortType::Max)> goSortList;
  std::vector<PlayerListSortType> uiSortList;
  Ref<Unit::ScrollViewUI> uiScrollView;
  Ref<Toggle> toggle_All;
  Ref<Sprite> sprite_Option;

  std::vector<Ptr<StaffBase>> staffs;
  std::vector<int> lstSelectIdx;
  StaffSortType sortType = StaffSortType::None;
  CardInfoGroup cardInfoGroup = CardInfoGroup::TypeA;
  bool isReversed_ = false;
};
