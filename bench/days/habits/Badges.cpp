/*
 * Looks after the fan's badges once a day. CareForBadges loads their state, collects those that
 * are ready, makes new ones from spare cards and trophies, and then puts on the best. WearBest
 * comes last, so that it chooses from what the earlier steps have left. The steps share their
 * state through TeamAbilityManager and WornBadges, which the answers from the server update.
 */
#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "cards/rosters/RosterManager.h"
#include "team/badges/TeamAbilityManager.h"
#include "team/badges/TeamAbilityMessages.h"
#include "team/badges/WornBadges.h"
#include "team/badges/deck/TeamBadgeLevels.h"
#include "team/recipes/Production.h"

using namespace Net::GProtocol;

namespace {

using Badge = TeamAbilityInfo;

void OpenBadges(Fan& fan) {
  TeamAbilityManager::Inst().Initialize();
  Fan::Must(OnSend_R_TEAM_ABILITY_INFO());
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAM_ABILITY_INFO);
  Fan::Must(OnRecv_A_TEAM_ABILITY_INFO(in));
}

void Wear(Fan& fan, const TeamAbilityData& badge, std::string_view what) {
  Ptr<Roster> roster = RosterManager::Inst().FindRoster(Roster::defRosterNo);
  // A badge that is already worn needs no request, so on most days little is sent.
  if (roster->IsInTeamAbilityIDs(badge.uID)) return;
  WornBadges::Inst().Equip(roster, badge);
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAM_ABILITY_REGIST);
  Net::Result result = OnRecv_A_TEAM_ABILITY_REGIST(in);
  // WornBadges learns of the outcome before Must can throw, so it is also told of a refusal.
  WornBadges::Inst().OnRegistered(result.isOK());
  Fan::Must(result);
  fan.Used(what);
}

/// Wears the best badge in each place, of those that the fan owns or already wears.
void WearBest(Fan& fan) {
  std::map<TEAM_ABILITY_EFFECT_CATEGORY, const TeamAbilityData*> best;
  auto offer = [&](const TeamAbilityData& badge) {
    const TeamAbilityData*& other = best[badge.effCategory];
    // Only a higher grade replaces a badge. Among equals the one offered first stays, so completed
    // badges go before those of the deck.
    if (!other || other->grade < badge.grade) other = &badge;
  };
  for (const TeamAbilityData* badge : TeamAbilityManager::Inst().GetCompletedTeamAbility()) offer(*badge);
  for (const auto& level : TeamBadgeLevels::GetTeamAbilityDeckInfos(Roster::defRosterNo)) {
    for (const TeamAbilityData* badge : level) offer(*badge);
  }
  for (const Badge* badge : TeamAbilityManager::Inst().GetTeamAbilityInfos(TeamAbilityType::Enchant)) {
    // Enchant badges count only while they are active for this roster.
    if (badge->GetEnchantDeckActive(Roster::defRosterNo)) offer(badge->data());
  }
  for (auto [place, badge] : best)
    Wear(fan, *badge,
         badge->isDeck() ? badge->abilityType() == TeamAbilityType::Team ? "club badge" : "enchant badge" : "badge");
}

void Collect(Fan& fan, const Badge& badge) {
  Fan::Must(OnSend_R_TEAM_ABILITY_REWARD(badge.teamAbilityID(), TeamAbilityRewardType::Take, 0));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAM_ABILITY_REWARD);
  const TeamAbilityData* received = nullptr;
  Fan::Must(OnRecv_A_TEAM_ABILITY_REWARD(in, received));
}

/// Makes a badge. Cards are only used once the fan has the trophies for it.
void Produce(Fan& fan, const Badge& badge) {
  TeamAbilityManager& badges = TeamAbilityManager::Inst();
  TeamAbilityMaterial& recipe = *badges.GetMaterial(badge.teamAbilityID());
  if (!badges.IsPossibleManufacture(badge) || !Production::HoldsTrophies(recipe.lstTrophy)) return;
  // The loop runs over a copy of the slots, so it stays valid even if reading an answer changes
  // the recipe.
  for (PlayerMaterial slot : std::vector(recipe.lstPlayer)) {
    // The spare card is looked for anew in each round, after the previous card has been handed in.
    // A slot without a fitting card is passed over, and the check after the loop decides whether
    // the badge can be made now.
    Ptr<PlayerBase> card = Fan::SpareFor(slot);
    if (!card) continue;
    slot.playerUID = card->uniqueID;
    Fan::Must(OnSend_R_TEAM_ABILITY_UPDATE_MATERIAL(badge.teamAbilityID(), slot));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAM_ABILITY_UPDATE_MATERIAL);
    Fan::Must(OnRecv_A_TEAM_ABILITY_UPDATE_MATERIAL(in));
  }
  if (!badges.IsPossibleManufactureEx(badge)) return;
  Fan::Must(OnSend_R_TEAM_ABILITY_MANUFACTURE(recipe));
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_TEAM_ABILITY_MANUFACTURE);
  Fan::Must(OnRecv_A_TEAM_ABILITY_MANUFACTURE(in));
  badges.InitTrophy();
}

void CareForBadges(Fan& fan) {
  OpenBadges(fan);
  for (auto side : {TeamAbilityType::Batter, TeamAbilityType::Pitcher}) {
    for (const Badge* badge : TeamAbilityManager::Inst().GetTeamAbilityInfos(side)) {
      if (badge->state == TeamAbilityState::Reward) Collect(fan, *badge);
      // The state is read again after Collect, so a badge that is back at None by then can be made
      // again on the same day.
      if (badge->state == TeamAbilityState::None && !badge->data().isBM()) Produce(fan, *badge);
    }
  }
  WearBest(fan);
}

const Habit kBadges(Habit::Craft, &CareForBadges);

}  // namespace
