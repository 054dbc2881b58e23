/*
 * Takes the user through making a legend or a top card: cards are put into the recipe's slots, the
 * work is started for a contract and trophies, and the finished card is collected. Both kinds
 * share these functions and differ by `CType`, which picks the recipes and the map in
 * `Crafting::legends`. `Register` and `Start` need a work that has not begun, and `Collect` one
 * that is finished or paid to finish. Work begun or shortened by an advert is handed to
 * `WatchCrafting`, which reports its end.
 */
#include "cards/recipes/LegendMaterialTBL.h"
#include "cards/recipes/LegendPlayerListTBL.h"
#include "crafting/legend/LegendMessages.h"
#include "economy/ads/AdvertisingTBL.h"
#include "standin/Answer.h"
#include "standin/adverts/Adverts.h"
#include "standin/crafting/Crafting.h"
#include "standin/crafting/Recipes.h"
#include "standin/growth/Materials.h"
#include "standin/mail/Mails.h"
#include "standin/menu/Marks.h"
#include "team/recipes/Production.h"
#include "user/items/ItemTypes.h"

using namespace StandIn;
using Legend::CardState;
using Legend::CType;
using Recipe = Legend::LegendMaterialTBLData;

namespace {

std::map<int, Crafting::Legend>& LegendsOf(User& user, CType type) { return At(user.Of<Crafting>().legends, type); }

// Returns a copy, and a blank one for a card not begun, so that asking about a card leaves no
// entry behind.
Crafting::Legend WorkOn(User& user, CType type, int legendUID) {
  const auto& works = LegendsOf(user, type);
  return works.contains(legendUID) ? works.at(legendUID) : Crafting::Legend();
}

bool HasAllCards(const Recipe& recipe, const Crafting::Legend& work) {
  for (int slot = 0; slot < Count(recipe.lstPlayerData); ++slot) {
    if (!recipe.lstPlayerData[slot].isValid() && work.cards[slot] == 0) return false;
  }
  return true;
}

void TellAll(Session& session, CType type) {
  session.Reply(Counted<uint8_t>(LegendsOf(session.user(), type), [type](PacketWriter& out, const auto& entry) {
    const auto& [legendUID, work] = entry;
    // Rounded up, so that a card with half a second left is sent as 1 and not as 0 while its state
    // still says that it is being made.
    out.Write(legendUID, uint8_t(type), uint8_t(work.state()), std::ceil(work.timeLeft().totalSeconds()),
              Each(work.cards));
  }));
}

void Register(Session& session, PacketRead& in, CType type) {
  using enum Net::GProtocol::LegendRefusal;
  User& user = session.user();
  int legendUID, uniqueID, shownOverall;
  uint8_t cardType, slot;
  in.Into(legendUID, cardType, slot, uniqueID, shownOverall);
  const Recipe* recipe = LegendMaterialTBL::Find(ToInt(type), legendUID);
  Crafting::Legend work = WorkOn(user, type, legendUID);
  // The slot comes from the client, so its range is tested before it is used as an index. A filled
  // slot is refused too, since the card in it was given up and would be lost.
  if (!recipe || cardType != ToInt(type) || !HasIndex(work.cards, slot) || work.cards[slot] != 0)
    return session.Reply(WrongSlot);
  if (work.state() != CardState::None) return session.Reply(WrongState);
  if (!IsSpare(user, uniqueID)) return session.Reply(NotSpare);
  if (!Fits(user, uniqueID, recipe->lstPlayerData[slot])) return session.Reply(WrongSlot);

  // The card is given up only here, after all checks. The slot keeps it as one number, as
  // described at `Crafting::Slots`: player 1234 grown to 5 becomes 123405. The first card put in
  // creates the entry for this legend.
  int packed = LegendsOf(user, type)[legendUID].cards[slot] = GiveUp(user, uniqueID);
  session.Reply(kOK, legendUID, cardType, slot, uniqueID, packed);
}

void Start(Session& session, PacketRead& in, CType type) {
  using enum Net::GProtocol::LegendRefusal;
  User& user = session.user();
  int legendUID, contractUID, contracts;
  uint8_t cardType;
  in.Into(legendUID, cardType, contractUID, contracts);
  std::array<TrophyMaterial, LegendMaterialTBL::TROPHY_MAX> offered;
  // The request has a fixed number of trophy entries after its other fields, so all of them are
  // read before anything is checked.
  for (TrophyMaterial& trophy : offered) in.Into(trophy.trophyUID, trophy.value);

  const Recipe* recipe = LegendMaterialTBL::Find(ToInt(type), legendUID);
  if (!recipe || cardType != ToInt(type)) return session.Reply(WrongSlot);
  Crafting::Legend work = WorkOn(user, type, legendUID);
  if (work.state() != CardState::None) return session.Reply(WrongState);
  // A copy, from which `PayTrophies` takes the payment. It is written back only after the contract
  // is spent, so a refusal leaves the user's trophies as they were.
  auto won = user.Of<Trophies>().won;
  bool hasContract = user.items.contains(contractUID) && user.items.at(contractUID).itemID == recipe->itemID;
  // The order matters: the conditions stop at the first failure, and `Spend` changes the user's
  // items directly, so it must come last.
  if (contracts != 1 || !hasContract || !HasAllCards(*recipe, work) ||
      !PayTrophies(recipe->lstTrophyData, offered, won) ||
      !user.Spend(contractUID, ITEM_EFFECT_CATEGORY::LegendContract, contracts))
    return session.Reply(Missing);

  user.Of<Trophies>().won = won;
  work.isStarted = true;
  work.end = DateTime::UtcNow() + TimeSpan::FromSeconds(recipe->completeTime);
  LegendsOf(user, type)[legendUID] = work;
  // Must follow the line that stores the work, because `WatchCrafting` reads the stored entries
  // and sets timers only for those being made.
  WatchCrafting(session.peers(), session.userKey);
  auto spent = [&](PacketWriter& out) {
    for (const TrophyMaterial& trophy : offered) out.Write(trophy.trophyUID, trophy.value);
  };
  session.Reply(kOK, legendUID, cardType, contractUID, contracts, spent, recipe->completeTime);
}

/// What the card costs now; none if it can't be had yet.
std::optional<int> PriceOf(const Crafting::Legend& work, Legend::RewardType rewardType) {
  // In seconds: the client's clock may be that much ahead.
  constexpr double kTolerance = 2;
  // A finished card is free whichever way the user asks for it.
  if (work.state() == CardState::Complete) return 0;
  // A card not begun, or a top card already collected, has no price and so can't be collected.
  if (work.state() != CardState::Manufacture) return {};
  if (rewardType == Legend::RewardType::Dia) return Production::CashToFinish(work.timeLeft());
  // Without payment, a card with 1.5 seconds left is handed out already, and one with 3 seconds
  // left is not.
  return work.timeLeft().totalSeconds() <= kTolerance ? std::optional(0) : std::nullopt;
}

void Collect(Session& session, PacketRead& in, CType type) {
  using enum Net::GProtocol::LegendRefusal;
  User& user = session.user();
  int legendUID = in.ReadInt32();
  uint8_t cardType = in.ReadByte();
  auto rewardType = in.ReadEnum<Legend::RewardType>();
  int agreed = in.ReadInt32();
  auto* legend = LegendPlayerListTBL::FindRow(
      [&](const LegendPlayerTBLData& row) { return row.cardType == ToInt(type) && row.legendUID == legendUID; });
  if (!legend || cardType != ToInt(type)) return session.Reply(WrongSlot);
  std::optional<int> price = PriceOf(WorkOn(user, type, legendUID), rewardType);
  if (!price) return session.Reply(NotReady);
  // The price falls while the user reads the question; they never pay more than they have agreed to.
  if (agreed < *price || user.cash < *price) return session.Reply(WrongPrice);

  user.cash -= *price;
  // This empties the slots and resets the work. A legend can then be made again from the start,
  // while a top card stays in `FinalComplete`, which `Register` and `Start` refuse.
  LegendsOf(user, type)[legendUID] = {.isOver = type == CType::NewCard};
  Card card = Card::New(legend->playerID);
  SendMail(user, card, MailKind::Purchase);
  session.Reply(kOK, legendUID, cardType, uint8_t(rewardType), *price, user.cash, card.playerID, card.enchant,
                card.price, card.rank, card.playStyle);
  // Sent after the reset, so the card just collected is no longer counted.
  SendMarks(session, CraftingMarks(user));
}

}  // namespace

// The message decides the kind of card here and below. Where a request also names a type, it must
// match, or the request is refused.
ANSWER(PROTOCOL_TYPE::R_LEGEND_INFO) { TellAll(session, CType::Legend); }
ANSWER(PROTOCOL_TYPE::R_TOP_CARD_INFO) { TellAll(session, CType::NewCard); }
ANSWER(PROTOCOL_TYPE::R_LEGEND_UPDATE_MATERIAL) { Register(session, in, CType::Legend); }
ANSWER(PROTOCOL_TYPE::R_TOP_CARD_UPDATE_MATERIAL) { Register(session, in, CType::NewCard); }
ANSWER(PROTOCOL_TYPE::R_LEGEND_MANUFACTURE) { Start(session, in, CType::Legend); }
ANSWER(PROTOCOL_TYPE::R_TOP_CARD_MANUFACTURE) { Start(session, in, CType::NewCard); }
ANSWER(PROTOCOL_TYPE::R_LEGEND_REWARD) { Collect(session, in, CType::Legend); }
ANSWER(PROTOCOL_TYPE::R_TOP_CARD_REWARD) { Collect(session, in, CType::NewCard); }

ANSWER(PROTOCOL_TYPE::R_COMMERCIAL_MANUFACTURE_TIME_DECREASE) {
  using enum Net::GProtocol::LegendRefusal;
  User& user = session.user();
  auto type = in.ReadEnum<CType>();
  int legendUID = in.ReadInt32();
  // Only a card that is being made can be speeded up. This also ensures that the lookup further
  // down finds an existing entry and does not create one.
  if (type == CType::None || WorkOn(user, type, legendUID).state() != CardState::Manufacture)
    return session.Reply(WrongState);
  Adverts& adverts = user.Of<Adverts>();
  Adverts::Limit& limit = At(adverts.counted, ADCOUNTLIMIT::LegendManufacture);
  auto category = type == CType::Legend ? ADCategory::LegendManufacture : ADCategory::PrimeLegendManufacture;
  // The last check, so that a request refused for the card's state does not use up an advert.
  if (!adverts.Spend(limit, category)) return session.Reply(NotReady);

  Crafting::Legend& work = LegendsOf(user, type)[legendUID];
  int minutes = AdvertisingTBL::GetDataValue(AdvertisingData::Type::Manufacture);
  // The end never moves into the past: with 5 minutes left and an advert worth 30, the card is
  // finished now.
  work.end = std::max(work.end - TimeSpan::FromMinutes(minutes), DateTime::UtcNow());
  // The end has moved, so a new timer is needed; the one set before would fire too late.
  WatchCrafting(session.peers(), session.userKey);
  session.Reply(kOK, uint8_t(type), legendUID, limit.hasViews(), limit.views, limit.mostViews,
                TruncToInt(std::ceil(work.timeLeft().totalSeconds())), limit.secondsToWait());
}
