/*
 * Fills the top of a versus screen, with both clubs and flags for a friendly match, or the stake,
 * mode and season for a ranked one. `Initalize` shows the group that fits the mode and hides the
 * other.
 */
#include "modes/versus/start/VersusMatchTop.h"

#include "cards/widgets/TeamMarks.h"
#include "engine/scene/FieldList.h"
#include "modes/WeekBarUI.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/lobby/VersusTexts.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Versus/VersusMatchTop", VersusMatchTop)

void VersusMatchTop::Describe(Fields& f) {
  FIELDS(StartTitle, ModeTitle, DateTitle, ModeColor, NormalGroup, FriendGroup, TeamName, Flag);
}

void VersusMatchTop::Initalize(const VersusInfo& vsInfo, bool isNowPoint) {
  bool isFriendly = vsInfo.modeType() == Versus::eModeType::Friendly;
  NormalGroup->SetActive(!isFriendly);
  FriendGroup->SetActive(isFriendly);
  isFriendly ? ShowFriendly(vsInfo) : ShowRanked(vsInfo, isNowPoint);
}

void VersusMatchTop::SetTitle(const Text& text) { UIUtil::SetLabel(StartTitle, text); }

void VersusMatchTop::ShowFriendly(const VersusInfo& vsInfo) {
  constexpr StringId kFriendlyMatch{912200};
  SetTitle(kFriendlyMatch);
  UIUtil::SetColor(ModeColor, CustomColor::Color_08);
  // Index 0 is the home team here, whereas `VersusMatchFriendBottom` uses 0 for away. `side` goes
  // up only with the flag, so a name and its flag share an index.
  for (int side = 0; const auto* team : {&vsInfo.vsMatchInfo.homeTeam, &vsInfo.vsMatchInfo.awayTeam}) {
    UIUtil::SetLabel(At(TeamName, side), AsTyped(team->teamName));
    Unit::TeamMarks::SetNation(At(Flag, side++), team->nation, false);
  }
}

void VersusMatchTop::ShowRanked(const VersusInfo& vsInfo, bool isNowPoint) {
  using namespace CustomColor;
  // Indexed by the value of `eBalanceType`, so the colours have to keep the order of that enum: a
  // stake of value 2 gives `ETC_Red`.
  const std::array byStake{Color_20, Color_17, ETC_Red};
  Versus::eBalanceType stake = vsInfo.GetBalance(isNowPoint);
  SetTitle(Versus::GetStakeTitle(stake));
  UIUtil::SetColor(ModeColor, At(byStake, stake));
  UIUtil::SetLabel(ModeTitle, Versus::GetModeTitle(vsInfo.modeType()));
  UIUtil::SetLabel(DateTitle, WeekBarUI::Title(VersusManager::Inst().seasonNo()));
}
