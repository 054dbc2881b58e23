#pragma once

#include "modes/versus/widgets/VersusRateRecordsInfoUI.h"
#include "team/lineupview/LineupToggleGroupUI.h"
#include "team/roster/LineupBoxSetInfo.h"
#include "ui/screens/UIBase.h"

class Button;
class LineupViewPlayerListUI;
class Roster;
class RosterSelectBoxUI;
class UniformInfoItemUI;
class UserRosterInfo;
namespace Unit {
class TeamAbilityUnitUI;
class TeamInfoUI;
class TeamPowerUnitUI;
}  // namespace Unit

/// Another user's lineups and standing, to look at.
class UserLineupViewBoxUI : public UIBase {
 public:
  static Ref<UserLineupViewBoxUI> Open();
  /// The box, while it is shown.
  static Ref<UserLineupViewBoxUI> Refresh();

  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override;
  void ApplyLineup(int rosterNo, Ptr<UserRosterInfo> userInfo, Ptr<UserVsRankInfo> userVsRank);
  /// Among friends and in the club, one of them can be invited to a match.
  void SetActiveByFriendButton();

 private:
  void RefreshUI();
  void RefreshTeamAbility(const Roster& roster);
  void RefreshPlayers(const Roster& roster);
  void ShowLineup(LineupBoxSetInfo::LineupType type);
  void ShowDH(bool isDH);

  void OnClickPitcher() { ShowLineup(LineupBoxSetInfo::LineupType::Pitcher); }
  void OnClickBatter() { ShowLineup(LineupBoxSetInfo::LineupType::Batter); }
  void OnClick_DHo() { ShowDH(true); }
  void OnClick_DHx() { ShowDH(false); }
  void OnClickRoster();
  void OnClick_SelectRoster(int rosterNo);
  void OnClickFriendDelete();
  void OnClickFriendSendVersus();
  void OnClose();

  Ref<Button> buttonEx_FriendDelete, buttonEx_SendVersus, button_Roster;
  Ref<RosterSelectBoxUI> uiRosterSelectBox;
  Ref<Unit::TeamInfoUI> unit_TeamInfo;
  Ref<Unit::TeamPowerUnitUI> unit_TeamPower;
  Ref<UniformInfoItemUI> uiUniformInfo;
  Ref<LineupViewPlayerListUI> uiLineupList;
  /// The deck's badge, then the three shaped ones.
  std::vector<Ref<Unit::TeamAbilityUnitUI>> lstTeamAbility;
  LineupToggleGroupUI uiToggleGroup;
  VersusRateRecordsInfoUI uiRateRecordsInfo;

  std::optional<LineupBoxSetInfo> setInfo;
  Ptr<UserRosterInfo> userRosterInfo;
  Ptr<UserVsRankInfo> userVsRankInfo;
};
