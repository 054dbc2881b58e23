#include "cards/PlayerBase.h"
#include "cards/staff/StaffBase.h"
#include "standin/Answer.h"
#include "standin/cards/OwnCard.h"
#include "standin/deeds/Deeds.h"
#include "standin/growth/Materials.h"
#include "team/growth/enchant/EnchantRates.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/rankup/RankUpTerms.h"
#include "user/items/ItemTBL.h"

using namespace StandIn;

namespace {

constexpr auto kItems = ITEM_EFFECT_CATEGORY::RankupMaterialItem;

/// None unless the user has the card and its rank can still rise.
std::optional<RankUpTerms> TermsFor(const User& user, int id) {
  if (!user.cards.contains(id)) return {};
  Ptr<PlayerBase> card = OwnCard(user, id);
  return card->isEnableRankup() && !RankUpTerms::IsAtMaxRank(*card) ? RankUpTerms::Of(*card) : std::nullopt;
}

// These return what a material adds to the chance of a rank-up; none if it can't be used.

std::optional<int> BonusOfPlayer(const User& user, const RankUpTerms& terms, int id) {
  if (!IsSpare(user, id)) return {};
  Ptr<PlayerBase> card = OwnCard(user, id);
  return terms.Accepts(*card) ? std::optional(terms.BonusOfOverall(card->overall())) : std::nullopt;
}

std::optional<int> BonusOfItem(const User& user, const RankUpTerms& terms, int stackID) {
  const ItemTBLData* item = PiecesOf(user, stackID) > 0 ? ItemTBL::Find(user.items.at(stackID).itemID) : nullptr;
  if (!item || item->effectCategory() != kItems || !terms.AcceptsItem(item->itemEffectValue)) return {};
  return terms.BonusOfOverall(item->itemEffectValue);
}

std::optional<int> BonusOfStaff(const User& user, const RankUpTerms& terms, int id) {
  Ptr<StaffBase> staff = IsSpareStaff(user, id) ? StaffBase::BuildCard(id, user.staff.at(id).staffID) : nullptr;
  return staff && terms.Accepts(*staff) ? std::optional(terms.BonusOfStaff(staff->grade())) : std::nullopt;
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_RANK_UP_ENCHANT_DEST_CHOICE) {
  session.Reply(TermsFor(session.user(), in.ReadInt32()) ? kOK : kRefused);
}

ANSWER(PROTOCOL_TYPE::R_RANK_UP_ENCHANT) {
  using enum Net::GProtocol::RankUpRefusal;
  constexpr int kSides = 1'000'000'000;
  User& user = session.user();
  int id, playerID, staffID, stackID, pieces;
  in.Into(id, playerID, staffID, stackID, pieces);

  std::optional<RankUpTerms> terms = TermsFor(user, id);
  if (!terms) return session.Reply(NoSuchPlayer);
  bool usesItem = stackID != 0;
  std::optional<int> playerBonus =
      usesItem ? BonusOfItem(user, *terms, stackID) : BonusOfPlayer(user, *terms, playerID);
  if (!playerBonus || (usesItem && (playerID != 0 || pieces != 1))) return session.Reply(BadPlayer);
  std::optional<int> staffBonus = BonusOfStaff(user, *terms, staffID);
  if (!staffBonus) return session.Reply(BadStaff);

  const GrowthEvents& events = session.peers().growthEvents;
  int64_t chance = EnchantRates::Term(terms->step.rankupBaseProb, events[GrowthEvent::RankUpBase]) +
                   EnchantRates::Term(*playerBonus + *staffBonus, events[GrowthEvent::RankUpBonus]);
  bool isSuccess = session.peers().Roll(kSides) * (EnchantRates::kCertain / kSides) < chance;
  usesItem ? void(user.Spend(stackID, kItems, 1)) : Consume(user, playerID);
  user.staff.erase(staffID);
  Did(user, Deed::RankUp);
  Card& card = user.cards.at(id);
  if (isSuccess) card.SetGrowth(card.enchant, card.rank + 1);
  auto reply = [&](auto result) {
    session.Reply(result, id, playerID, staffID, card.rank, card.price, stackID, usesItem ? 1 : 0);
  };
  isSuccess ? reply(kOK) : reply(Failed);
}
