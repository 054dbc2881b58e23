/*
 * Builds the crafting requests and applies their answers to LegendManager and the user's
 * belongings. Legend cards and top cards share the handlers; the card type picks the message id,
 * except for the advert, which has one id. An answer is read to its end, in the order of its
 * fields, before it changes anything, and a refusal returns early. Apart from the info list, the
 * handlers then select the card type that the answer names, because LegendManager looks up cards
 * in the selected type.
 */
#include "crafting/legend/LegendMessages.h"

#include "cards/CardManager.h"
#include "cards/recipes/LegendMaterialTBL.h"
#include "cards/utility/SearchUtility.h"
#include "crafting/legend/LegendManager.h"
#include "crafting/widgets/CraftedCard.h"
#include "economy/ads/AdManager.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "user/Balances.h"
#include "user/items/ItemManager.h"

namespace Net::GProtocol {
namespace {

using enum PROTOCOL_TYPE;
using namespace Legend;

LegendManager& legends() { return LegendManager::Inst(); }

// Types other than Legend get the top card's id, None included.
PROTOCOL_TYPE Of(CType type, PROTOCOL_TYPE legend, PROTOCOL_TYPE topCard) {
  return type == CType::Legend ? legend : topCard;
}
PROTOCOL_TYPE InfoRequest(CType type) { return Of(type, R_LEGEND_INFO, R_TOP_CARD_INFO); }
PROTOCOL_TYPE MaterialRequest(CType type) { return Of(type, R_LEGEND_UPDATE_MATERIAL, R_TOP_CARD_UPDATE_MATERIAL); }
PROTOCOL_TYPE ManufactureRequest(CType type) { return Of(type, R_LEGEND_MANUFACTURE, R_TOP_CARD_MANUFACTURE); }
PROTOCOL_TYPE RewardRequest(CType type) { return Of(type, R_LEGEND_REWARD, R_TOP_CARD_REWARD); }

}  // namespace

Result OnSend_R_LEGEND_INFO(CType type) { return Request(InfoRequest(type)); }

Result OnRecv_A_LEGEND_INFO(PacketRead& in, CType type) {
  struct Entry {
    CardInfo card;
    std::array<int, LegendMaterialTBL::PLAYER_MAX> slots;
  };
  // No result is read here, unlike in the other answers.
  Answered(InfoRequest(type));
  auto entries = in.ReadList([&] {
    Entry entry;
    entry.card.legendUID = in.ReadInt32();
    entry.card.cardType = in.ReadEnum<CType>();
    entry.card.cardState = in.ReadEnum<CardState>();
    entry.card.timer.Active(in.ReadDouble());
    // The answer has PLAYER_MAX places whatever the recipe needs; all are read to reach the next
    // entry.
    entry.slots = ReadArray<int, LegendMaterialTBL::PLAYER_MAX>(in);
    return entry;
  });
  // The card goes in first, then its slots; AddMaterialPlayer skips zeros and places beyond the
  // recipe.
  for (const auto& [card, slots] : entries) {
    legends().AddCard(card);
    for (int slot = 0; slot < Count(slots); ++slot)
      legends().AddMaterialPlayer(ToInt(card.cardType), card.legendUID, slot, slots[slot]);
  }
  return Result::OK;
}

Result OnSend_R_LEGEND_UPDATE_MATERIAL(CType type, int legendUID, const PlayerMaterial& material) {
  return Request(MaterialRequest(type), legendUID, uint8_t(type), material.slotIndex, material.playerUID,
                 material.playerOverAll());
}

Result OnRecv_A_LEGEND_UPDATE_MATERIAL(PacketRead& in, CType type) {
  if (Result result = Answer(MaterialRequest(type), in); !result.isOK()) return result;
  int legendUID, playerUID, packed;
  uint8_t cardType, slot;
  in.Into(legendUID, cardType, slot, playerUID, packed);

  // The card now belongs to the recipe, so it leaves the user's cards if it is still among them.
  if (Ptr<PlayerBase> card = CardManager::Inst().FindCard(playerUID)) Manage::Utility::RemovePlayerCard(card);
  legends().SetSelectCardType(cardType);
  legends().AddMaterialPlayer(cardType, legendUID, slot, packed);
  return Result::OK;
}

Result OnSend_R_LEGEND_MANUFACTURE(CType type, const MaterialInfo& info) {
  return Request(ManufactureRequest(type), info.legendUID, uint8_t(type), info.itemUID(), info.itemValue,
                 [&](PacketWriter& out) {
                   // Entries that need nothing are sent too, so each trophy keeps its place.
                   for (const TrophyMaterial& trophy : info.lstTrophy) out.Write(trophy.trophyUID, trophy.value);
                 });
}

Result OnRecv_A_LEGEND_MANUFACTURE(PacketRead& in, CType type) {
  if (Result result = Answer(ManufactureRequest(type), in); !result.isOK()) return result;
  int legendUID, itemUID, itemCount, seconds;
  uint8_t cardType;
  in.Into(legendUID, cardType, itemUID, itemCount);
  std::array<TrophyMaterial, LegendMaterialTBL::TROPHY_MAX> spent;
  // The answer holds TROPHY_MAX pairs, and the seconds come only after them.
  for (TrophyMaterial& trophy : spent) in.Into(trophy.trophyUID, trophy.value);
  in.Into(seconds);

  for (const TrophyMaterial& trophy : spent) {
    // An id of 0 marks a place without a trophy.
    if (trophy.trophyUID > 0) TrophyRoomManager::Inst().RemoveTrophyData(trophy.trophyUID, trophy.value);
  }
  ItemManager::Inst().UseItem(itemUID, itemCount);
  // Must come first: SetManufactureInfo finds the card only within the selected type, and would
  // otherwise do nothing or change the other kind's card with the same id.
  legends().SetSelectCardType(cardType);
  legends().SetManufactureInfo(legendUID, seconds);
  return Result::OK;
}

Result OnSend_R_LEGEND_REWARD(CType type, int legendUID, RewardType rewardType, int costCash) {
  return Request(RewardRequest(type), legendUID, uint8_t(type), uint8_t(rewardType), costCash);
}

Result OnRecv_A_LEGEND_REWARD(PacketRead& in, CType type, Ptr<PlayerBase>& player) {
  if (Result result = Answer(RewardRequest(type), in); !result.isOK()) return result;
  int legendUID = in.ReadInt32();
  uint8_t cardType = in.ReadByte();
  auto rewardType = in.ReadEnum<RewardType>();
  // Not used, but it has to be read to get to the cash behind it.
  [[maybe_unused]] int paid = in.ReadInt32();
  int64_t cash = in.ReadInt64();
  // Members in braces are initialised from left to right, so the id is read before the enchant
  // level.
  CraftedCard crafted{.playerID = in.ReadInt32(), .enchant = in.ReadByte()};
  crafted.price = in.ReadInt64();
  crafted.rank = in.ReadByte();
  crafted.playStyle = in.ReadEnum<PlayStyle>();

  // The cash is read from the answer either way, but counts only if diamonds were paid.
  if (rewardType == RewardType::Dia) ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  // Set only on success; after a refusal `player` stays as the caller passed it.
  player = crafted.Build();
  legends().SetSelectCardType(cardType);
  legends().RemoveLegendPlayer(legendUID);
  return Result::OK;
}

Result OnSend_R_COMMERCIAL_MANUFACTURE_TIME_DECREASE(uint8_t type, int legendUID) {
  return Request(R_COMMERCIAL_MANUFACTURE_TIME_DECREASE, type, legendUID);
}

Result OnRecv_A_COMMERCIAL_MANUFACTURE_TIME_DECREASE(PacketRead& in) {
  if (Result result = Answer(R_COMMERCIAL_MANUFACTURE_TIME_DECREASE, in); !result.isOK()) return result;
  // The two variables are initialised in order, so the type byte is read before the id.
  int cardType = in.ReadByte(), legendUID = in.ReadInt32();
  bool isEnable = in.ReadByte() == 1;
  int curCount, maxCount, remainTime, remainSecond;
  in.Into(curCount, maxCount, remainTime, remainSecond);

  // `remainSecond` belongs to the advert limit, `remainTime` to the card's own timer.
  AdManager::Inst().AddCountLimitDic(ADCOUNTLIMIT::LegendManufacture, {isEnable, curCount, maxCount, remainSecond});
  legends().SetSelectCardType(cardType);
  legends().SetManufactureInfo(legendUID, remainTime);
  return Result::OK;
}

}  // namespace Net::GProtocol
