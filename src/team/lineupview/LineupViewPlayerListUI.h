#pragma once

#include "cards/rosters/Roster.h"
#include "ui/screens/UIBase.h"

class GameObjectPool;
class LineupBoxSetInfo;
class LineupViewCardItemUI;
class ScrollView;
class TeamManageStaffCardItem;
class TeamRecord;

/// The pitchers or batters of a read-only lineup, with their manager and coach. A line runs past every card, and lights
/// up beside those who share the manager's play style.
class LineupViewPlayerListUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  /// Shows the players; without a record every figure is zero.
  void Apply(const LineupBoxSetInfo& setInfo, const Roster::Cards& pList, const Roster::Staffs& staffList,
             const TeamRecord* tRecord, bool bSeason, bool bClickable);
  void ApplyStaff(const Roster::Staffs& staffs, bool isPitcher);
  void SetSelectActive(const LineupBoxSetInfo& setInfo);
  void ClearPool();
  void Clear() override { ClearPool(); }

  /// Both are called with the card's unique id.
  Callback<int> onClickCard, onPressCard;
  Roster::Cards lstPlayers;

 private:
  void ApplyLine(const Ptr<StaffBase>& manager, const Ptr<StaffBase>& coach);
  void OnClickCard(int uID) { onClickCard(uID); }
  void OnPressCard(int uID) { onPressCard(uID); }

  Ref<ScrollView> uiScrollView;
  Ref<GameObjectPool> goPool;
  Ref<TeamManageStaffCardItem> staff_Manager, staff_Coach;
  Ref<Object> go_Manager_Line_On, go_Manager_Line_Off, go_Coach_Line_On, go_Coach_Line_Off;
};
