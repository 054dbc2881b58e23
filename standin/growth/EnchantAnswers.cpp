/*
 * Raises the level of a card: feeding fills its experience, an attempt then rolls for the next
 * level, and a level lost by failure can be restored. The card carries the state between these
 * requests. Feeding gathers enchantExp and enchantBonus, the attempt uses up both and notes a lost
 * level, and the restoration or the next feeding clears that note. Numbers that the client shows,
 * such as the gain or the cost, must equal those worked out here, or the request is refused.
 */
#include "app/tables/constants/GameCommonTBL.h"
#include "standin/Answer.h"
#include "standin/adverts/Adverts.h"
#include "standin/deeds/Deeds.h"
#include "standin/growth/Materials.h"
#include "team/growth/enchant/EnchantRates.h"
#include "team/growth/enchant/EnchantTables.h"
#include "team/growth/messages/GrowthMessages.h"
#include "user/items/ItemTypes.h"

using namespace StandIn;

namespace {

constexpr int kTrainingPointsPerLevel = 20;

/// Null unless the user has the card and its level can still rise.
Card* FindTarget(User& user, int id) {
  auto found = user.cards.find(id);
  return found != user.cards.end() && ManageEnchantPerTBL::Find(found->second.enchant) ? &found->second : nullptr;
}

const EnchantTrainerData* FindTrainer(const User& user, int stackID) {
  // The stack must be known to exist before at() reads it. Null means either no such stack or an
  // item that is no trainer.
  if (PiecesOf(user, stackID) < 1) return nullptr;
  return ManageEnchantTrainerTBL::FindRow(&EnchantTrainerData::itemId, user.items.at(stackID).itemID);
}

int EqualPlayerBonus(const User& user, const Card& target, const Materials& materials, int evtRate) {
  int64_t sum = 0;
  for (int id : materials.cards) {
    const Card& card = user.cards.at(id);
    // Only copies of the same player count, each by its own level. Two copies worth 500 each with
    // a 20 % event give 1000 * 120 / 100 = 1200, unless the cap is lower.
    if (card.playerID == target.playerID) sum += ManageEnchantEqualPlayerTBL::Get_AdditionalRate(card.enchant);
  }
  // The bonus is at most 100 %, with which success is certain.
  return std::min<int64_t>(sum * (100 + evtRate) / 100, TeamManage::Upgrade::Utility::BASE_PERCENTILE);
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_ENCHANT_CARD_PRICE) {
  using enum Net::GProtocol::EnchantPriceRefusal;
  const Card* card = FindTarget(session.user(), in.ReadInt32());
  if (!card) return session.Reply(NotEnhanceable);
  // The experience that a card needs for the next level equals its price in gold at the current level.
  session.Reply(kOK, card->uniqueID, card->playerID, card->enchant, card->price, card->enchant, card->price,
                uint8_t(card->enchant + 1), MarketPrice(card->playerID, card->enchant + 1, card->rank));
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_ENCHANT_EXP) {
  using enum Net::GProtocol::EnchantExpRefusal;
  User& user = session.user();
  const GrowthEvents& events = session.peers().growthEvents;
  Card* card = FindTarget(user, in.ReadInt32());
  int64_t shownNeed = in.ReadInt64(), shownExp = in.ReadInt64();
  Materials materials = Materials::Read(in);

  if (!card) return session.Reply(NoSuchPlayer);
  if (!materials.AreSpare(user, card->uniqueID, ITEM_EFFECT_CATEGORY::EnchantEXPItem))
    return session.Reply(BadMaterial);
  // This event is a number of extra materials and not a percentage: a table value of 10 and an
  // event of 2 allow 12.
  int most =
      GameCommonTBL::GetData(GameCommonData::ENCHANT_MATERIAL_MAX_COUNT) + events[GrowthEvent::EnchantMaterialCount];
  if (materials.count() < 1 || materials.count() > most) return session.Reply(BadNumber);
  Card::Experience& exp = card->enchantExp;
  if (exp.isFull()) return session.Reply(Full);
  // As long as no goal is set, the card's current price becomes the goal, and later feedings keep
  // it.
  int64_t needed = exp.needed > 0 ? exp.needed : card->price;
  // Adding 99 makes the division round up: 155 experience with a 10 % event gives 17149 / 100 =
  // 171. Awakening rounds down instead.
  int64_t gain = (materials.ExpFor(user) * (100 + events[GrowthEvent::EnchantExp]) + 99) / 100;
  if (shownNeed != needed || shownExp != gain) return session.Reply(PricesDiffer);

  exp = {needed, std::min(exp.gained + gain, needed)};
  // The bonus must be worked out before TakeFrom() erases the material cards. It adds up over
  // several feedings until an attempt clears it.
  card->enchantBonus += EqualPlayerBonus(user, *card, materials, events[GrowthEvent::EnchantMaterial]);
  // Feeding the card again gives up the chance to restore its lost level.
  card->lostLevel = 0;
  materials.TakeFrom(user, ITEM_EFFECT_CATEGORY::EnchantEXPItem);
  auto pieces = [](PacketWriter& out, Materials::Pieces used) { out.Write(used.stackID, used.count); };
  session.Reply(kOK, card->uniqueID, exp.needed, exp.gained, card->enchantBonus, Counted<uint8_t>(materials.cards),
                Counted<uint8_t>(materials.items, pieces));
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_ENCHANT) {
  using enum Net::GProtocol::EnchantRefusal;
  constexpr int kSides = 1'000'000'000;
  User& user = session.user();
  const GrowthEvents& events = session.peers().growthEvents;
  Card* card = FindTarget(user, in.ReadInt32());
  int trainerStack = in.ReadInt32();
  const EnchantTrainerData* trainer = FindTrainer(user, trainerStack);
  if (!card) return session.Reply(NoSuchPlayer);
  if (!card->enchantExp.isFull()) return session.Reply(TooLittleExp);
  // A trainer is optional: stack 0 means none, but any other number must lead to a real one.
  if (trainerStack != 0 && !trainer) return session.Reply(BadTrainer);

  auto term = EnchantRates::Term;
  int level = card->enchant;
  EnchantRates rates{.baseRate = term(ManageEnchantPerTBL::Find(level)->maxPerValue, events[GrowthEvent::EnchantBase]),
                     .trainerRate = term(trainer ? trainer->value : 0, events[GrowthEvent::EnchantTrainer]),
                     .staffRate = term(StaffRate(user, Staff::TeamEffectType::Enchant), 0),
                     .cardRate = term(card->enchantBonus, 0)};
  // The roll is stretched to the scale on which kCertain is certain, so that it can be compared
  // with the total. The comparison is strict, so a total of 0 can't win.
  bool isSuccess = session.peers().Roll(kSides) * (EnchantRates::kCertain / kSides) < rates.total();
  // From level 5, success leads to 6 and failure to 4. At level 1 a failure changes nothing.
  card->SetGrowth(isSuccess ? level + 1 : std::max(level - 1, 1), card->rank);
  // After a drop from 5 to 4 this keeps the 5 for a restoration. It is 0 after a success, and
  // after a failure at level 1, where nothing was lost.
  card->lostLevel = card->enchant < level ? level : 0;
  // Experience and bonus are used up whether or not the attempt succeeds, and the next feeding
  // sets a new goal.
  card->enchantExp = {};
  card->enchantBonus = 0;
  if (trainer) user.Spend(trainerStack, ITEM_EFFECT_CATEGORY::EnchantTrainer, 1);
  Did(user, Deed::Enchant);
  // The level before the attempt counts, and failure earns points as well: level 5 with a 50 %
  // event gives 20 * 5 * 150 / 100 = 150.
  int points = kTrainingPointsPerLevel * level * (100 + events[GrowthEvent::EnchantTrainingPoint]) / 100;
  user.trainingPoints += points;
  session.Reply(kOK, isSuccess, card->uniqueID, card->enchant, card->price, trainerStack, trainer ? 1 : 0, points);
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_ENCHANT_RESTORE) {
  using enum Net::GProtocol::EnchantRestoreRefusal;
  User& user = session.user();
  Card* card = FindTarget(user, in.ReadInt32());
  int shownLevel = in.ReadByte(), shownCost = in.ReadInt32();
  bool isByAdvert = in.ReadBoolean();
  if (!card || card->lostLevel == 0 || card->enchant != shownLevel) return session.Reply(NothingToRestore);
  // The cost follows the market price at the lost level, not at the level that the card has now.
  auto* band = ManageEnchantRestoreTBL::GetData(MarketPrice(card->playerID, card->lostLevel, card->rank));
  if (!band) return session.Reply(NothingToRestore);

  Adverts& adverts = user.Of<Adverts>();
  Adverts::Limit& limit = At(adverts.counted, ADCOUNTLIMIT::EnchantRestore);
  int cost = isByAdvert ? 0 : band->GetCost(session.peers().growthEvents[GrowthEvent::EnchantRestore]);
  // Spending the advert comes last, so that a view is used up only if the shown cost is right.
  if (shownCost != cost || user.cash < cost || (isByAdvert && !adverts.Spend(limit, ADCategory::EnchantRestore)))
    return session.Reply(NotPaid);
  user.cash -= cost;
  // The exchange clears the lost level while it is being restored, so a second request finds
  // nothing to restore.
  card->SetGrowth(std::exchange(card->lostLevel, 0), card->rank);
  session.Reply(kOK, card->uniqueID, card->enchant, card->price, user.cash, true, limit.views, limit.mostViews,
                limit.secondsToWait());
}

// The stand-in's prices never change by themselves, so it is enough to send as many as fit into one answer.
ANSWER(PROTOCOL_TYPE::R_TEAMCARD_PRICE_SYNC) {
  const auto& cards = session.user().cards;
  // The count is sent as one byte, which holds at most 255; of 300 cards, the first 255 are sent.
  int count = std::min(Count(cards), 255);
  session.Reply(uint8_t(count), [&](PacketWriter& out) {
    std::for_each_n(cards.begin(), count, [&](const auto& entry) { out.Write(entry.first, entry.second.price); });
  });
}
