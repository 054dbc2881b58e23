/*
 * Shows a whole team in one popup: pitchers, batters, power, and for a roster also staff and
 * badges. It opens either with a roster, which it keeps so that the user can switch the batting
 * order, or with a match team, which is drawn once and not kept. The parts that need a roster are
 * hidden when there is none. Closing the box empties its lists and lets go of the roster.
 */
#include "team/lineupview/PreviewBoxUI.h"

#include "app/sound/AppSound.h"
#include "cards/rosters/Roster.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "cards/rosters/TeamInfo.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Toggle.h"
#include "team/badges/TeamAbilityUtility.h"
#include "team/lineupview/PreviewItems.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "team/widgets/TeamInfoUI.h"
#include "team/widgets/TeamPowerUnitUI.h"
#include "ui/controls/ToolTip.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

TEMPLATE("BoxUI/PreviewBox/PreviewBoxUI", PreviewBoxUI)

namespace {

std::string DescriptionOf(const TeamAbilityData& badge) {
  // This line break and the one before each gain leave a blank line between the description and
  // the first gain.
  std::string text = Text(badge.desc).str() + "\n";
  for (const AddStatData& stat : badge.addStat) {
    std::string gain = TeamAbility::Utility::GetAddStat(stat);
    // Stats without a gain text are skipped: with three stats of which one is empty, two lines
    // follow the description.
    if (!gain.empty()) text += "\n" + UIUtil::GetStringByHaxColor(gain, ContentsColorTBL::GetUIColor(12));
  }
  return text;
}

}  // namespace

Ref<PreviewBoxUI> PreviewBoxUI::Activate() {
  return MainUI::ActiveUI<PreviewBoxUI>(UI::PreviewBoxUI, "BoxUI/PreviewBox/PreviewBoxUI");
}

Ref<PreviewBoxUI> PreviewBoxUI::Open(const Ptr<Roster>& roster, bool bDHo) {
  Ref<PreviewBoxUI> box = Activate();
  // The box may fail to open; the caller then gets the null reference back.
  if (box) box->Apply_PreviewBoxUI(roster, bDHo);
  return box;
}

Ref<PreviewBoxUI> PreviewBoxUI::Open(const Match::TeamInfo& team) {
  Ref<PreviewBoxUI> box = Activate();
  if (box) box->Apply_PreviewBoxUI(team);
  return box;
}

void PreviewBoxUI::Close() {
  AppSound::PlayUISound(UIEffectSound::Cancel);
  // The box is cleared only if there was one to hide, though the sound plays in either case.
  if (auto box = MainUI::InactiveUI<PreviewBoxUI>(UI::PreviewBoxUI)) box->Clear();
}

void PreviewBoxUI::Describe(Fields& f) {
  FIELDS(uiTeamInfo, uiTeamPower, lstPitchers, lstBatters_Starter, lstBatters_Bench, uiStaffs, go_TeamAbiltiy,
         uiTeamAbility, toolTip_TeamAbility, toggle_DHo, toggle_DHx);
  METHOD(OnClick_DHo);
  METHOD(OnClick_DHx);
  METHOD(OnClose);
}

void PreviewBoxUI::Clear() {
  for (const auto& list : {lstPitchers, lstBatters_Starter, lstBatters_Bench}) list->Clear();
  roster = nullptr;
}

bool PreviewBoxUI::Shuts() {
  Close();
  return true;
}

void PreviewBoxUI::Apply_PreviewBoxUI(const Ptr<Roster>& shown, bool isWithDH) {
  Apply_TeamInfo(UserBase::Inst().TeamID(), UserBase::Inst().TeamName);
  // Stored before the steps below, which all read the member and not the parameter.
  roster = shown;
  SetActiveAllStar(bool(roster));
  // With a null roster just the club's symbol and name are set.
  if (!roster) return;
  lstPitchers->ApplyList(roster->GetLineupPitchers());
  Change_DH(isWithDH);
  Apply_TeamAbility();
  Apply_Staff();
}

void PreviewBoxUI::Apply_PreviewBoxUI(const Match::TeamInfo& team) {
  Apply_TeamInfo(team.teamID, team.teamName);
  // Drops a roster left from an earlier use. `Change_DH` needs one, so the buttons that lead to it
  // are hidden by the next line.
  roster = nullptr;
  SetActiveAllStar(false);
  lstPitchers->ApplyList(team.GetLineupPitchers());
  Apply_Batters(team.GetLineupBatters());
  uiTeamPower->SetTeamPowerInfo(&team);
}

void PreviewBoxUI::Apply_TeamInfo(int teamID, std::string_view teamName) {
  uiTeamInfo->SetTeamSymbolFromTeamID(teamID, UnitEnum::TeamSymbol::Symbol_64, false);
  uiTeamInfo->SetUserName(teamName);
}

void PreviewBoxUI::Apply_Batters(std::span<const Ptr<PlayerBase>> batters) {
  Roster::Cards starters, bench;
  for (int index = 0; index < Count(batters); ++index) {
    // The place is counted before empty entries are dropped. A gap in the batting order therefore
    // leaves one starter fewer and does not move a bench player up.
    if (batters[index]) (index < kBattingOrderSize ? starters : bench).push_back(batters[index]);
  }
  lstBatters_Starter->ApplyList(starters);
  lstBatters_Bench->ApplyList(bench);
}

void PreviewBoxUI::Apply_Staff() {
  // Posts are numbered from 1, so the first slot shows staff position 1, the second position 2;
  // the order of `uiStaffs` must match.
  for (int post = 1; const Ref<PreviewStaffItem>& slot : uiStaffs) {
    auto position = Staff::Position(post++);
    slot->Apply(position, roster->GetLineupStaff(position));
  }
}

void PreviewBoxUI::Apply_TeamAbility() {
  constexpr int kDeckSlot = Match::TeamInfo::kDeckSlot;
  auto badgeIn = [&](int slot) { return TeamAbilityTBL::Find(roster->teamAbilityIDs[slot]); };
  for (int slot = 0; slot < kDeckSlot; ++slot) {
    const TeamAbilityData* badge = badgeIn(slot);
    At(uiTeamAbility, slot)->Apply(badge);
    // Slots count from 0 and the categories from 1, so slot 0 gets the background of category 1.
    At(uiTeamAbility, slot)->SetTeamAbilityBG(TEAM_ABILITY_EFFECT_CATEGORY(slot + 1));
    SetToolTip(slot, badge ? std::optional(DescriptionOf(*badge)) : std::nullopt);
  }
  // The last picture joins the deck badge and the enchant badge, and its tooltip appears if either
  // of them exists.
  const TeamAbilityData *teamData = badgeIn(kDeckSlot), *enchantData = badgeIn(Match::TeamInfo::kEnchantSlot);
  std::vector<AddStatData> bonus = TeamAbility::Utility::GetBonusAbility(*roster, teamData);
  std::string text = TeamAbility::Utility::GetToolTipDesc(teamData, enchantData, bonus);
  At(uiTeamAbility, kDeckSlot)->Apply(teamData, enchantData, bonus);
  SetToolTip(kDeckSlot, teamData || enchantData ? std::optional(text) : std::nullopt);
}

void PreviewBoxUI::SetToolTip(int slot, const std::optional<std::string>& text) {
  // Without a text the tooltip is switched off and keeps its old string, which is replaced before
  // it is shown again.
  UIUtil::SetActive(At(toolTip_TeamAbility, slot), text.has_value());
  if (text) At(toolTip_TeamAbility, slot)->SetString(*text);
}

// Parts switched on here still need filling, which `Apply_PreviewBoxUI` does after this call.
void PreviewBoxUI::SetActiveAllStar(bool isUsersTeam) {
  for (const Ref<PreviewStaffItem>& slot : uiStaffs) slot->SetActive(isUsersTeam);
  for (const auto& toggle : {toggle_DHo, toggle_DHx}) UIUtil::SetActive(toggle, isUsersTeam);
  go_TeamAbiltiy->SetActive(isUsersTeam);
}

void PreviewBoxUI::Change_DH(bool isWithDH) {
  toggle_DHo->SetQuietly(isWithDH);
  toggle_DHx->SetQuietly(!isWithDH);
  // Needs a roster. The order without a designated hitter is drawn for starter 0, since this box
  // offers no choice of starter.
  Apply_Batters(isWithDH ? roster->GetLineupBatters() : roster->GetLineupBatters(0));
  uiTeamPower->SetTeamPowerInfo(roster->rosterNo, isWithDH);
}

// Draws the batters and the power again even if this order is already shown.
void PreviewBoxUI::OnClick_DHo() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Change_DH(true);
}

void PreviewBoxUI::OnClick_DHx() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  Change_DH(false);
}
