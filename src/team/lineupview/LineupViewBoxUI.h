#pragma once

#include "app/sound/AppSound.h"
#include "cards/rosters/Roster.h"
#include "team/lineupview/LineupToggleGroupUI.h"
#include "team/roster/LineupBoxSetInfo.h"
#include "ui/boxes/PopupUI.h"

class Button;
class LineupViewPlayerListUI;
class RosterSelectBoxUI;
class UserRosterInfo;
namespace Unit {
class TeamAbilityUnitUI;
class TeamInfoUI;
class TeamPowerUnitUI;
}  // namespace Unit

/// What all popups that show a lineup share: the club, its power and badges, and the cards of either roster. Each popup
/// derives from this class and creates `setInfo` in its `Init`. Its layout has the style `lineupBox` and contains the
/// template "TeamManage/LineupView/Lineup".
class LineupViewBoxUI : public PopupUI {
 public:
  void Describe(Fields& f) override;
  /// Shows that roster; also called when the user chooses the other one.
  virtual void Apply(int rosterNo);

  Callback<int> onChangeLineup;

 protected:
  /// The roster that is shown; an empty one if the user has no such roster.
  Ptr<Roster> shownRoster() const;
  /// Called when the user has chosen the other roster.
  virtual void ChangeRoster(int rosterNo) { Apply(rosterNo); }
  virtual void RefreshUI();
  /// Redraws the players, with none selected.
  void RefreshPlayers();
  virtual void OnClickPlayer(int uID);
  /// Draws the players without their records, so that their averages are shown as 0. A box that knows the records
  /// overrides this.
  virtual void ShowPlayers(const Roster::Cards& cards, const Roster::Staffs& staffs);

  std::optional<LineupBoxSetInfo> setInfo;
  /// The rosters of another user; empty if the box shows the user's own.
  Ptr<UserRosterInfo> userRosterInfo;
  UIEffectSound tabSound = UIEffectSound::MenuSelect;

  Ref<Unit::TeamInfoUI> unit_TeamInfo;
  Ref<Unit::TeamPowerUnitUI> unit_TeamPower;
  Ref<LineupViewPlayerListUI> uiLineupList;
  /// One picture for the team badge and the enchant badge together, then one each for the circle, the square and the
  /// hexagon badge.
  std::vector<Ref<Unit::TeamAbilityUnitUI>> lstTeamAbility;

 private:
  Roster::Cards ShownCards(const Roster& roster) const;
  void RefreshTeamAbility(const Roster& roster);
  void RefreshTeamPower(const Roster& roster);
  void ShowLineup(LineupBoxSetInfo::LineupType type);
  void ShowDH(bool isDH);
  void OnClickPitcher() { ShowLineup(LineupBoxSetInfo::LineupType::Pitcher); }
  void OnClickBatter() { ShowLineup(LineupBoxSetInfo::LineupType::Batter); }
  void OnClick_DHo() { ShowDH(true); }
  void OnClick_DHx() { ShowDH(false); }
  void OnClickRoster();
  void OnClick_SelectRoster(int rosterNo);
  void OnClickMoveChangeLineup();

  Ref<Button> button_Roster;
  Ref<RosterSelectBoxUI> uiRosterSelectBox;
  LineupToggleGroupUI uiToggleGroup;
};
