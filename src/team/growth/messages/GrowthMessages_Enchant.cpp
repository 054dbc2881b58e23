/*
 * Sends the requests for enchanting, restoring, price sync and rank-up, and brings the user's
 * cards in line with the answers. The server decides level, rank, price and experience; the
 * handlers store these values and calculate none of them. Where a screen needs to compare, the
 * card is altered through Change, which yields copies from before and after. Materials are removed
 * by the ids in the answer, not by those in the request.
 */
#include "cards/staff/StaffManager.h"
#include "cards/utility/SearchUtility.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "net/Refuse.h"
#include "net/Request.h"
#include "team/growth/messages/GrowthFields.h"
#include "user/Balances.h"

namespace Net::GProtocol {

using namespace Growth;
using enum PROTOCOL_TYPE;
using Manage::Utility::FindPlayerCard;

Result OnSend_R_TEAMCARD_ENCHANT_CARD_PRICE(int destCardUid) {
  return Request(R_TEAMCARD_ENCHANT_CARD_PRICE, destCardUid);
}

Result OnRecv_A_TEAMCARD_ENCHANT_CARD_PRICE(PacketRead& in, TEAMCARD_ENCHANT_CARD_PRICE& cardPrice) {
  if (Result result = Answer(R_TEAMCARD_ENCHANT_CARD_PRICE, in); !result.isOK()) return result;
  // The fields are filled in the order in which the packet holds them, so this list must not be
  // rearranged.
  in.Into(cardPrice.destCardUID, cardPrice.playerUID, cardPrice.curEnchant, cardPrice.curPrice, cardPrice.baseEnchant,
          cardPrice.basePrice, cardPrice.nextEnchant, cardPrice.nextPrice);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_ENCHANT_EXP(int destCardUid, int64_t requiredPrice, int64_t totalPrice,
                                     const CardList& lstSrcPlayer, const std::vector<ItemUnitEx>& lstItems) {
  return Request(R_TEAMCARD_ENCHANT_EXP, destCardUid, requiredPrice, totalPrice, Materials(lstSrcPlayer, lstItems));
}

Result OnRecv_A_TEAMCARD_ENCHANT_EXP(PacketRead& in, int64_t& prevExp, Ptr<PlayerBase>& curPlayer) {
  if (Result result = Answer(R_TEAMCARD_ENCHANT_EXP, in); !result.isOK()) return result;
  int uID, bonus;
  int64_t maxExp, curExp;
  in.Into(uID, maxExp, curExp, bonus);
  std::vector<int> consumed = in.ReadIDs();
  std::vector<UsedItem> items = in.ReadList([&] { return UsedItem::Read(in); });

  for (const UsedItem& item : items) item.Apply();
  // The old experience has to be saved before SetEnchantExp overwrites it, and the clone has to
  // come after. If the card is unknown, `prevExp` and `curPlayer` keep what the caller put in
  // them.
  if (Ptr<PlayerBase> card = FindPlayerCard(uID)) {
    prevExp = card->enchantCurExp;
    card->SetEnchantExp(maxExp, curExp, bonus);
    curPlayer = card->Clone();
  }
  RemoveCards(consumed);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_ENCHANT(int destPlayerUid, int trainerItemId) {
  return Request(R_TEAMCARD_ENCHANT, destPlayerUid, trainerItemId, 1);
}

Result OnRecv_A_TEAMCARD_ENCHANT(PacketRead& in, CardChange& change, int& trainingPoint, bool& isSuccess) {
  if (Result result = Answer(R_TEAMCARD_ENCHANT, in); !result.isOK()) return result;
  uint8_t verdict, level;
  int uID;
  int64_t price;
  in.Into(verdict, uID, level, price);
  UsedItem trainer = UsedItem::Read(in);
  trainingPoint = in.ReadInt32();

  // Only 1 means success. The steps below are the same for any verdict, because `level` and
  // `price` already describe the card as it is after the attempt.
  isSuccess = verdict == 1;
  trainer.Apply();
  Ptr<PlayerBase> live = FindPlayerCard(uID);
  // The experience gathered for this level is cleared whether or not the attempt succeeded.
  change = Change(live, [&](PlayerBase& card) {
    card.SetEnchant(level);
    card.SetEnchantExp(0, 0, 0);
    card.price = price;
  });
  if (!live) Log::Error("PlayerBase Uniqueid is Error : {0}", uID);
  // The points are credited even if the card is unknown.
  UserBase::Inst().TrainingPoint_Add(trainingPoint);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_ENCHANT_RESTORE(int uniqueId, uint8_t playerEnchant, int costCash, bool isCommercial) {
  return Request(R_TEAMCARD_ENCHANT_RESTORE, uniqueId, playerEnchant, costCash, isCommercial);
}

Result OnRecv_A_TEAMCARD_ENCHANT_RESTORE(PacketRead& in, CardChange& change) {
  if (Result result = Answer(R_TEAMCARD_ENCHANT_RESTORE, in); !result.isOK()) return result;
  int uID;
  uint8_t level;
  int64_t price, cash;
  in.Into(uID, level, price, cash);
  ADCountLimitData adLimit = ReadAdCountLimit(in);

  AdManager::Inst().AddCountLimitDic(ADCOUNTLIMIT::EnchantRestore, adLimit);
  // Only level and price are set here; the card's experience stays as it is, unlike after an
  // enchant attempt.
  change = Change(FindPlayerCard(uID), [&](PlayerBase& card) {
    card.SetEnchant(level);
    card.price = price;
  });
  ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_PRICE_SYNC() { return Request(R_TEAMCARD_PRICE_SYNC); }

Result OnRecv_A_TEAMCARD_PRICE_SYNC(PacketRead& in, std::vector<TEAMCARD_PRICE_SYNC>& lstPriceSync) {
  // This answer has no refusal branch: the request is marked as answered and the result is OK in
  // every case.
  Answered(R_TEAMCARD_PRICE_SYNC);
  lstPriceSync = in.ReadList([&] { return TEAMCARD_PRICE_SYNC{in.ReadInt32(), in.ReadInt64()}; });
  return Result::OK;
}

Result OnSend_R_RANK_UP_ENCHANT_DEST_CHOICE(int uniqueId) { return Request(R_RANK_UP_ENCHANT_DEST_CHOICE, uniqueId); }

// The answer is nothing but its result, so there are no fields to read or apply.
Result OnRecv_A_RANK_UP_ENCHANT_DEST_CHOICE(PacketRead& in) { return Answer(R_RANK_UP_ENCHANT_DEST_CHOICE, in); }

Result OnSend_R_RANK_UP_ENCHANT(int targetPlayerUID, int matPlayerUID, int matStaffUID, int itemUID, int itemCount) {
  return Request(R_RANK_UP_ENCHANT, targetPlayerUID, matPlayerUID, matStaffUID, itemUID, itemCount);
}

Result OnRecv_A_RANK_UP_ENCHANT(PacketRead& in, CardChange& change) {
  Result result = Answer(R_RANK_UP_ENCHANT, in);
  // A failed attempt must pass this check, since its answer has the same fields as a successful
  // one and its materials are gone as well. Every other refusal ends here.
  if (!result.isOK() && result != RankUpRefusal::Failed) return result;
  int uID, matPlayerUID, matStaffUID;
  uint8_t rank;
  int64_t price;
  in.Into(uID, matPlayerUID, matStaffUID, rank, price);
  UsedItem::Read(in).Apply();

  change = Change(FindPlayerCard(uID), [&](PlayerBase& card) {
    card.SetPlayerRank(rank);
    card.price = price;
  });
  RemoveCards({matPlayerUID});
  StaffManager::Inst().RemoveCard(matStaffUID);
  // Hands back the original result and not OK, so that the caller can tell `Failed` from success
  // although `change` is filled in both cases.
  return result;
}

}  // namespace Net::GProtocol
