/*
 * Copies the state of a match into the widgets for teams, cards, staff and records. `InMatch`
 * packs a player's card, rating and current stats into one value, which `ShowCard` and `ShowStats`
 * hand to their widgets; in a tutorial they pass the plain card instead. The functions keep
 * nothing between calls, so a screen has to call them again when the values change.
 */
#include "match/presentation/widgets/TeamDisplay.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "cards/staff/StaffBase.h"
#include "cards/staff/widgets/StaffCardFaces.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerInMatch.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"
#include "team/widgets/TeamAbilityUnitUI.h"
#include "team/widgets/TeamInfoUI.h"
#include "ui/screens/UIUtil.h"

namespace Match::TeamDisplay {

void ShowTeam(const Ref<Unit::TeamInfoUI>& widget, const Team& team) {
  if (!widget) return;
  widget->Apply(*team.teamInfo);
  widget->SetTeamSubColorFromTeamID(team.teamInfo->teamID, kWash);
  // Two users of the same club are told apart by the names of their teams.
  const GameManager& match = *Instance::gameMgr;
  if (match.awayTeam->teamInfo->teamID == match.homeTeam->teamInfo->teamID)
    UIUtil::SetLabel(widget->teamBase.label_TeamName, AsTyped(team.teamInfo->teamName));
}

void ShowPlayer(Unit::PlayerBaseUI& widget, const Player& player, bool isBatter) {
  widget.Apply(player.playerBase);
  // On other screens a separate label shows the position of an awakened card. Here the ordinary one does, so
  // `isAwakening` is always false.
  widget.SetPlayerPosition(isBatter ? player.batterPos() : player.pitcherPos(), false, true);
  widget.SetPlayerSlotIndex(isBatter ? player.batterIdx() : player.pitcherIdx(), !isBatter);
  widget.SetPlayerOverall(player.realOverall(), player.isAwaken(), player.playerBase->isVaildStatTransfers);
}

PlayerInMatch InMatch(const Player& player) {
  const PlayerStatus& status = *player.playerStatus;
  PlayerInMatch shown{.card = player.playerBase, .isPitcher = player.isPitcher(), .overall = player.realOverall()};
  // Each pitch is reduced to its average. `transform` checks no bounds, so `pitches` must have
  // room for every entry of `pitchValue`.
  std::ranges::transform(status.pitchValue, shown.pitches.begin(), &PlayerPitchStat::Average);
  // Index 0 stays 0, and indices 1 to 4 take the averages over the pitches. The order of this list
  // has to match `UnitEnum::PlayerStat`.
  shown.stats = {0, status.GetPitchPowerAVG(), status.GetPitchControlAVG(), status.GetPitchMoveAVG(),
                 status.GetPitchSpeedAVG()};
  // The other ten come in the same order in both enumerations.
  constexpr int first = ToInt(UnitEnum::PlayerStat::P_Stamina), last = ToInt(PlayerStatusType::C_Throw);
  // A stat added to only one of the enumerations shifts this sum and stops the build, instead of
  // showing values under the wrong names. It compares just the last pair, so a changed order in
  // between has to be checked by hand.
  static_assert(ToInt(UnitEnum::PlayerStat::B_Throw) == first + last);
  std::copy_n(status.statusValue.begin(), last + 1, shown.stats.begin() + first);
  return shown;
}

void ShowCard(const Ref<CardUI>& card, const Player& player) {
  if (!card) return;
  // A card that already holds a player has been set up before and is only filled again.
  if (!card->playerBase) card->Init();
  Instance::gameMgr->isTutorial() ? card->Apply(player.playerBase) : card->Apply(InMatch(player));
  card->SetLockActive(false, player.isAwaken());
  card->SetConditionActive(true, player.isAwaken());
}

void ShowStats(Unit::PlayerStatUI& widget, const Player& player) {
  Instance::gameMgr->isTutorial() ? widget.Apply(player.playerBase) : widget.Apply(InMatch(player));
}

void ShowRecord(Unit::PlayerRecordUI& widget, const Ptr<IRecord>& record, bool isPitcher) {
  using enum UnitEnum::PlayerRecord;
  // Both lists need the same length, because the conditional in the loop below works only if the
  // two arrays have one type.
  constexpr std::array kPitching{P_ERA, P_Win, P_PStrikeOut}, kBatting{B_AVG, B_Homerun, B_RBI};
  for (int column = 0; auto type : isPitcher ? kPitching : kBatting) widget.SetType(column++, type);
  widget.Apply(record);
}

void ShowAbilities(std::span<const Ref<Unit::TeamAbilityUnitUI>> badges, const Team& team) {
  if (badges.empty()) return;
  const TeamInfo& info = *team.teamInfo;
  auto ability = [&](int slot) { return TeamAbilityTBL::Find(AtOrEmpty(info.teamAbilityIDs, slot)); };
  // The last badge is left out here. With four badges, slots 0 to 2 fill the first three, with
  // background categories 1 to 3, and the fourth is filled after the loop.
  for (int slot = 0; slot < Count(badges) - 1; ++slot) {
    badges[slot]->SetTeamAbilityBG(TEAM_ABILITY_EFFECT_CATEGORY(slot + 1));
    badges[slot]->Apply(ability(slot));
  }
  const TeamAbilityData* deck = ability(TeamInfo::kDeckSlot);
  badges.back()->Apply(deck, ability(TeamInfo::kEnchantSlot), info.lstAbilityBonusStat);
  // `deck` may be null when the team has no such ability, so it is tested before its ID is read.
  if (deck && TeamAbilityTBL::IsInAIList(deck->uID)) badges.back()->SetTeamIcon(info.teamNo);
}

void ShowStaff(std::span<const Ref<StaffSmallCardUI>> cards, std::span<const Ref<Label>> emptyLabels,
               const Team& team) {
  // One index serves both lists, so `emptyLabels` must be at least as long as `cards`.
  for (int slot = 0; slot < Count(cards); ++slot) {
    Ptr<StaffBase> holder;
    for (const Ptr<StaffBase>& staff : team.teamInfo->GetStaffs()) {
      // Positions count from 1 and slots from 0: slot 0 looks for position 1. The search does not
      // stop at a match, so of two staff in the same position the later one is shown.
      if (staff && ToInt(staff->staffPosition()) == slot + 1) holder = staff;
    }
    UIUtil::SetActive(cards[slot], static_cast<bool>(holder));
    UIUtil::SetActive(emptyLabels[slot], !holder);
    if (!holder) continue;
    cards[slot]->Init();
    cards[slot]->Apply(holder);
  }
}

std::string InningName(int inning) { return Manage::Utility::GetString(inning); }

}  // namespace Match::TeamDisplay
