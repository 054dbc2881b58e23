#pragma once

#include "ui/screens/UIBase.h"

class PlayerBase;
class PreviewCardItemList;
class PreviewStaffItem;
class Roster;
class Toggle;
class ToolTip;
namespace Match {
class TeamInfo;
}
namespace Unit {
class TeamAbilityUnitUI;
class TeamInfoUI;
class TeamPowerUnitUI;
}  // namespace Unit

/// A whole team on one page.
class PreviewBoxUI : public UIBase {
 public:
  /// Shows one of the user's rosters.
  static Ref<PreviewBoxUI> Open(const Ptr<Roster>& roster, bool bDHo);
  /// Shows a computer's team, which has one batting order and neither staff nor badges.
  static Ref<PreviewBoxUI> Open(const Match::TeamInfo& team);
  static void Close();

  void Describe(Fields& f) override;
  void Clear() override;
  bool Shuts() override;

 private:
  static Ref<PreviewBoxUI> Activate();

  void Apply_PreviewBoxUI(const Ptr<Roster>& shown, bool isWithDH);
  void Apply_PreviewBoxUI(const Match::TeamInfo& team);
  void Apply_TeamInfo(int teamID, std::string_view teamName);
  void Apply_Batters(std::span<const Ptr<PlayerBase>> batters);
  void Apply_Staff();
  void Apply_TeamAbility();
  void SetToolTip(int slot, const std::optional<std::string>& text);
  void SetActiveAllStar(bool isUsersTeam);
  void Change_DH(bool isWithDH);
  void OnClick_DHo();
  void OnClick_DHx();
  void OnClose() { Close(); }

  Ref<Unit::TeamInfoUI> uiTeamInfo;
  Ref<Unit::TeamPowerUnitUI> uiTeamPower;
  Ref<PreviewCardItemList> lstPitchers, lstBatters_Starter, lstBatters_Bench;
  std::vector<Ref<PreviewStaffItem>> uiStaffs;
  Ref<Object> go_TeamAbiltiy;
  /// One picture each for the circle, the square and the hexagon badge, and a fourth for the team badge and the enchant
  /// badge together.
  std::vector<Ref<Unit::TeamAbilityUnitUI>> uiTeamAbility;
  std::vector<Ref<ToolTip>> toolTip_TeamAbility;
  Ref<Toggle> toggle_DHo, toggle_DHx;
  Ptr<Roster> roster;
};
