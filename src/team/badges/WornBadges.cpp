/*
 * Changes the roster first, then sends the new IDs and bonus, and keeps callbacks to reverse this
 * on a refusal. `Equip` and `GiveUp` both pass through `Register`, whose undo waits for
 * `OnRegistered`. `GiveUp` also prepares a restore for `OnExchanged`, so each of these answers has
 * to follow the call it belongs to.
 */
#include "team/badges/WornBadges.h"

#include "app/frame/AccountManagers.h"
#include "cards/rosters/Roster.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "net/SceneAnswer.h"
#include "team/badges/TeamAbilityMessages.h"
#include "team/roster/RosterMessages.h"

ACCOUNT(WornBadges)

using namespace Net::GProtocol;

void WornBadges::ReportBonus(int rosterNo) {
  auto bonus = BadgeBonus::Of(rosterNo);
  Net::GProtocol::OnSend_N_TEAM_ABILITY_FUNCTION_STAT_UPDATE(rosterNo, bonus.pitcherStat, bonus.batterStat);
}

void WornBadges::Register(const Ptr<Roster>& roster, std::span<const int> ids) {
  // The old IDs are copied before the change below. Undoing also reports the bonus again, because
  // the server was already told the new one.
  undoRegistration_ = [roster, before = roster->teamAbilityIDs] {
    roster->ApplyTeamAbility(before);
    ReportBonus(roster->rosterNo);
  };
  roster->ApplyTeamAbility(ids);
  OnSend_R_TEAM_ABILITY_REGIST(*roster);
  ReportBonus(roster->rosterNo);
}

void WornBadges::Equip(const Ptr<Roster>& roster, const TeamAbilityData& badge) {
  Roster::BadgeIDs ids = roster->teamAbilityIDs;
  // Categories count from 1 and places from 0, so category 1 goes to index 0.
  At(ids, ToInt(badge.effCategory) - 1) = badge.uID;
  if (ids != roster->teamAbilityIDs) Register(roster, ids);
}

void WornBadges::GiveUp(const Ptr<Roster>& roster, const std::vector<const TeamAbilityData*>& badges) {
  Roster::BadgeIDs kept = roster->teamAbilityIDs;
  // `all` is copied before the loop clears any ID. Restoring registers again, since the removal
  // was sent too.
  restore_ = [this, roster, all = kept] { Register(roster, all); };
  for (const TeamAbilityData* badge : badges) std::ranges::replace(kept, badge->uID, 0);
  Register(roster, kept);
}

void WornBadges::OnExchanged(bool isAccepted) {
  Callback<> restore = std::exchange(restore_, nullptr);
  if (!isAccepted) restore();
}

void WornBadges::OnRegistered(bool isAccepted) {
  Callback<> undo = std::exchange(undoRegistration_, nullptr);
  if (!isAccepted) undo();
}

ANSWER_ANYWHERE(A_TEAM_ABILITY_ALL_REGIST) {
  Net::Result result = OnRecv_A_TEAM_ABILITY_ALL_REGIST(in);
  if (!result.isOK()) Log::Error("The badges of both rosters were refused: {0}", result.ToString());
}
