/*
 * Lets users make badges out of cards and trophies, collect them, and put them on their rosters.
 * Work on a badge is an entry in `Badges::works`; `StateOf` derives its state from `isOwned`,
 * `isStarted` and `end`, so no timer has to run. Manufacturing sets the end, and the reward
 * request later makes the badge owned, free or for cash as `PriceOf` says. Both requests that
 * change what a roster wears let `Judge` decide before they write to `worn`.
 */
#include "cards/PlayerBase.h"
#include "cards/recipes/TeamAbilityCreateTBL.h"
#include "cards/rosters/TeamAbilityTBL.h"
#include "net/ReadArray.h"
#include "standin/Answer.h"
#include "standin/badges/Badges.h"
#include "standin/cards/OwnCard.h"
#include "standin/crafting/Recipes.h"
#include "team/badges/TeamAbilityBMTBL.h"
#include "team/badges/TeamAbilityUtility.h"
#include "team/recipes/Production.h"

using StandIn::Badges;
using StandIn::User;

namespace {

using Recipe = TeamAbilityCreateData;
using IDs = std::array<int, 5>;

// Each answer numbers its own refusals.
constexpr uint8_t kBadSlot = 1, kBadState = 2, kBadMaterial = 3;
constexpr uint8_t kNotReady = 1, kBadMoney = 2;
constexpr uint8_t kBadBadge = 1, kBadRoster = 2;

// Never negative, so zero means that the time is up.
TimeSpan TimeLeft(const Badges::Work& work) { return std::max(work.end - DateTime::UtcNow(), TimeSpan()); }

TeamAbilityState StateOf(const Badges::Work& work) {
  // Ownership is tested first: a manufactured badge stays started, and one priced by
  // `TeamAbilityBMTBL` can be owned without having been started.
  if (work.isOwned) return TeamAbilityState::Complete;
  if (!work.isStarted) return TeamAbilityState::None;
  return TimeLeft(work) > TimeSpan() ? TeamAbilityState::Progress : TeamAbilityState::Reward;
}

// Returns a copy, which is empty for a badge without work, so that a mere question adds no entry
// to `works`.
Badges::Work WorkOn(const User& user, int id) {
  const auto& works = user.Of<Badges>().works;
  return works.contains(id) ? works.at(id) : Badges::Work();
}

bool HasAllCards(const Recipe& recipe, const Badges::Work& work) {
  for (int slot = 0; slot < Recipe::playerCount; ++slot) {
    if (!recipe.playerDatas[slot].isValid() && work.cards[slot] == 0) return false;
  }
  return true;
}

/// What it costs to get the badge now; none if it can't be had.
std::optional<int> PriceOf(int id, const Badges::Work& work, bool isAtOnce) {
  const TeamAbilityData* badge = TeamAbilityTBL::Find(id);
  if (!badge || work.isOwned) return {};
  if (const auto* price = badge->isBM() ? TeamAbilityBMTBL::Find(badge->grade) : nullptr) return price->cost;
  if (StateOf(work) == TeamAbilityState::Reward) return 0;
  // While the work goes on, only a user who wants the badge at once gets a price, and it depends
  // on the time left.
  if (work.isStarted && isAtOnce) return Production::CashToFinish(TimeLeft(work));
  return {};
}

CardList TeamOf(const User& user, int rosterNo) {
  CardList team;
  for (const StandIn::LineupPlace& place : user.lineup) {
    if (place.rosterNo != rosterNo || !place.isWithDH) continue;
    if (Ptr<PlayerBase> card = StandIn::OwnCard(user, place.uniqueID)) team.push_back(card);
  }
  return team;
}

/// Returns why the roster can't wear these badges, or `kOK`. Only changed slots are judged: a badge whose condition is
/// no longer met must not block the others.
uint8_t Judge(const User& user, int rosterNo, const IDs& ids) {
  if (rosterNo < 1 || rosterNo > user.rosterCount) return kBadRoster;
  const Badges& badges = user.Of<Badges>();
  for (int slot = 0; slot < Count(ids); ++slot) {
    if (ids[slot] == 0 || ids[slot] == badges.WornBy(rosterNo).ids[slot]) continue;
    const TeamAbilityData* badge = TeamAbilityTBL::Find(ids[slot]);
    // Each slot takes one category: the badge in slot 0 must have category 1, the one in slot 4
    // category 5.
    if (!badge || ToInt(badge->effCategory) != slot + 1) return kBadBadge;
    // A deck badge needs no entry in `works`; the cards in the roster's lineup decide whether it
    // can be worn.
    if (badge->isDeck() ? !TeamAbility::Utility::IsCarriedBy(*badge, TeamOf(user, rosterNo)) : !badges.Owns(badge->uID))
      return kBadBadge;
  }
  return kOK;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_TEAM_ABILITY_INFO) {
  session.Reply(Counted<uint8_t>(session.user().Of<Badges>().works, [](PacketWriter& out, const auto& entry) {
    const auto& [id, work] = entry;
    // Rounded up, so that work with 0.4 seconds left is sent as 1 and not as 0 while its state is
    // still `Progress`.
    out.Write(id, uint8_t(StateOf(work)), std::ceil(TimeLeft(work).totalSeconds()));
    for (int card : work.cards) out.Write(card);
  }));
}

ANSWER(PROTOCOL_TYPE::R_TEAM_ABILITY_UPDATE_MATERIAL) {
  User& user = session.user();
  int id, uniqueID, shownOverall;
  uint8_t slot;
  in.Into(id, slot, uniqueID, shownOverall);
  const Recipe* recipe = TeamAbilityCreateTBL::Find(id);
  // The slot is checked before it serves as an index. A filled slot is refused, because the new
  // card would overwrite the one given up before.
  if (!recipe || slot >= Recipe::playerCount || WorkOn(user, id).cards[slot] != 0) return session.Reply(kBadSlot);
  if (!StandIn::Fits(user, uniqueID, recipe->playerDatas[slot])) return session.Reply(kBadMaterial);

  // The card is given up only after both checks, so a refusal costs none.
  int packed = user.Of<Badges>().works[id].cards[slot] = StandIn::GiveUp(user, uniqueID);
  session.Reply(kOK, id, slot, uniqueID, packed);
}

ANSWER(PROTOCOL_TYPE::R_TEAM_ABILITY_MANUFACTURE) {
  User& user = session.user();
  int id = in.ReadInt32();
  std::array<TrophyMaterial, Recipe::trophyCount> offered;
  for (TrophyMaterial& trophy : offered) in.Into(trophy.trophyUID, trophy.value);

  Badges& badges = user.Of<Badges>();
  const Recipe* recipe = TeamAbilityCreateTBL::Find(id);
  if (!recipe || recipe->isBM()) return session.Reply(kBadSlot);
  auto isMissing = [&](int parent) { return parent != Recipe::kNoBadge && !badges.Owns(parent); };
  // `isStarted` stays true once the badge is owned, so the same badge can't be manufactured twice.
  if (WorkOn(user, id).isStarted || std::ranges::any_of(recipe->parentID, isMissing)) return session.Reply(kBadState);
  // The trophies are paid from a copy, which is stored only after success; a refusal leaves the
  // user's own count as it was.
  auto won = user.Of<StandIn::Trophies>().won;
  if (!HasAllCards(*recipe, WorkOn(user, id)) || !StandIn::PayTrophies(recipe->trophyDatas, offered, won))
    return session.Reply(kBadMaterial);

  user.Of<StandIn::Trophies>().won = won;
  badges.works[id].isStarted = true;
  badges.works[id].end = DateTime::UtcNow() + TimeSpan::FromSeconds(recipe->completeTimeSec());
  auto spent = [&](PacketWriter& out) {
    for (const TrophyMaterial& trophy : offered) out.Write(trophy.trophyUID, trophy.value);
  };
  session.Reply(kOK, id, spent, recipe->completeTimeSec());
}

ANSWER(PROTOCOL_TYPE::R_TEAM_ABILITY_REWARD) {
  User& user = session.user();
  int id, agreed;
  uint8_t rewardType;
  in.Into(id, rewardType, agreed);
  std::optional<int> price = PriceOf(id, WorkOn(user, id), rewardType == 1);
  if (!price) return session.Reply(kNotReady);
  // The price falls while the user reads the question; they never pay more than they have agreed to.
  if (agreed < *price || user.cash < *price) return session.Reply(kBadMoney);
  // The present price is taken, not the agreed one: a user who agreed to 30 pays 28 if it has
  // fallen to that, and nothing if the work has ended meanwhile.
  user.cash -= *price;
  user.Of<Badges>().works[id].isOwned = true;
  session.Reply(kOK, id, rewardType, *price, user.cash);
}

ANSWER(PROTOCOL_TYPE::R_TEAM_ABILITY_REGIST) {
  uint8_t rosterNo = in.ReadByte();
  IDs ids = Net::ReadArray<int, 5>(in);
  if (uint8_t refusal = Judge(session.user(), rosterNo, ids)) return session.Reply(refusal);
  Badges& badges = session.user().Of<Badges>();
  badges.worn[rosterNo - 1].ids = ids;
  session.Reply(kOK, rosterNo, badges.IDsOf(rosterNo));
}

ANSWER(PROTOCOL_TYPE::R_TEAM_ABILITY_ALL_REGIST) {
  // The braces matter: they guarantee that the roster's number is read before its ids, which
  // parentheses would not.
  auto rosters = in.ReadList([&] { return std::pair{in.ReadByte(), Net::ReadArray<int, 5>(in)}; });
  // All rosters are judged before the first is changed, so one refusal leaves every roster as it
  // was.
  for (const auto& [rosterNo, ids] : rosters) {
    if (uint8_t refusal = Judge(session.user(), rosterNo, ids)) return session.Reply(refusal);
  }
  Badges& badges = session.user().Of<Badges>();
  for (const auto& [rosterNo, ids] : rosters) badges.worn[rosterNo - 1].ids = ids;
  session.Reply(kOK, Counted<uint8_t>(rosters, [&](PacketWriter& out, const auto& roster) {
                  out.Write(roster.first, badges.IDsOf(roster.first));
                }));
}

ANSWER(PROTOCOL_TYPE::N_TEAM_ABILITY_FUNCTION_STAT_UPDATE) {
  // Rosters count from 1, so roster 2 is `worn[1]`. The bonuses stay until the next report, even
  // if the roster changes its badges in between.
  Badges::Worn& worn = At(session.user().Of<Badges>().worn, in.ReadByte() - 1);
  in.Into(worn.pitcherBonus, worn.batterBonus);
}
