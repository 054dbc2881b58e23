#pragma once

#include "cards/CardResults.h"
#include "cards/PlayerBase.h"
#include "net/Result.h"
#include "user/items/ItemUnit.h"

class PacketRead;
struct TrainingResultInfo;

/// Copies of one card from before and after an answer; both are null if the user does not have the card.
struct CardChange {
  explicit operator bool() const { return prevPlayer && curPlayer; }

  Ptr<PlayerBase> prevPlayer, curPlayer;
};

// Messages for every way in which a card grows. Each answer is read completely before anything changes. If the client
// does not know the card, the money and items of the answer still count. If the server refuses, the output parameters
// stay as they are.
namespace Net::GProtocol {

// Enchanting. After a failed attempt the result is OK, too, but `isSuccess` is false.
enum class EnchantPriceRefusal : uint8_t { NotEnhanceable = 1 };
Result OnSend_R_TEAMCARD_ENCHANT_CARD_PRICE(int destCardUid);
Result OnRecv_A_TEAMCARD_ENCHANT_CARD_PRICE(PacketRead& in, TEAMCARD_ENCHANT_CARD_PRICE& cardPrice);
enum class EnchantExpRefusal : uint8_t { NoSuchPlayer = 1, BadMaterial, BadNumber, Full, PricesDiffer = 8 };
Result OnSend_R_TEAMCARD_ENCHANT_EXP(int destCardUid, int64_t requiredPrice, int64_t totalPrice,
                                     const CardList& lstSrcPlayer, const std::vector<ItemUnitEx>& lstItems);
Result OnRecv_A_TEAMCARD_ENCHANT_EXP(PacketRead& in, int64_t& prevExp, Ptr<PlayerBase>& curPlayer);
enum class EnchantRefusal : uint8_t { NoSuchPlayer = 1, TooLittleExp, PricesDiffer, PricesDiffer2, BadTrainer };
/// `trainerItemId` is the unique id of a stack of trainers, the items that raise the chance; 0 for none.
Result OnSend_R_TEAMCARD_ENCHANT(int destPlayerUid, int trainerItemId);
Result OnRecv_A_TEAMCARD_ENCHANT(PacketRead& in, CardChange& change, int& trainingPoint, bool& isSuccess);
enum class EnchantRestoreRefusal : uint8_t { NothingToRestore = 1, NotPaid };
Result OnSend_R_TEAMCARD_ENCHANT_RESTORE(int uniqueId, uint8_t playerEnchant, int costCash, bool isCommercial);
Result OnRecv_A_TEAMCARD_ENCHANT_RESTORE(PacketRead& in, CardChange& change);
Result OnSend_R_TEAMCARD_PRICE_SYNC();
/// Reads the new prices, but changes no card.
Result OnRecv_A_TEAMCARD_PRICE_SYNC(PacketRead& in, std::vector<TEAMCARD_PRICE_SYNC>& lstPriceSync);

// Training. It has ten phases, each of which ends in a grade.
enum class TrainingRefusal : uint8_t { NotPaid = 1, NoSuchPlayer, NotTrainable };
Result OnSend_R_TEAMCARD_TRAINING(int uniqueId, TrainingPhase trainingPhase, int costPoint, TrainingGrade trainingGoal,
                                  int targetCnt, int completeCnt, int costCash);
/// `change.prevPlayer` shows the card without this phase, even if the phase had been trained before. The new grade is
/// `info.currGrade`.
Result OnRecv_A_TEAMCARD_TRAINING(PacketRead& in, TrainingPhase& phase, CardChange& change, StatValues& addStats,
                                  TrainingResultInfo& info);
enum class TrainingResetRefusal : uint8_t { NoSuchPlayer = 1, NotTrained, NotSelectable, NotPaid };
Result OnSend_R_TEAMCARD_TRAINING_RESET(int uniqueId, TrainingPhase trainingPhase, int costCash);
Result OnRecv_A_TEAMCARD_TRAINING_RESET(PacketRead& in, Ptr<PlayerBase>& player, TrainingPhase& phase);
GAME_ENUM(TransferPayment, uint8_t, Item = 1, Cash)
Result OnSend_R_TEAMCARD_TRAINING_TRANSFER(int destUID, int srcUID, TrainingPhase srcTrainingStep,
                                           TransferPayment cashType, int cashAmount, int itemUID);
Result OnRecv_A_TEAMCARD_TRAINING_TRANSFER(PacketRead& in, Ptr<PlayerBase>& srcPlayer, Ptr<PlayerBase>& destPlayer,
                                           TrainingPhase& trainingStep);

// Awakening, which a card of the highest rank can do once it has enough experience.
enum class AwakeExpRefusal : uint8_t {
  NoSuchPlayer = 1,
  LowRank,
  Awakened,
  Full,
  BadMaterial,
  BadNumber,
  PricesDiffer = 10
};
Result OnSend_R_TEAMCARD_AWAKE_EXP(int targetUid, int64_t targetPlayerPrice, int64_t expPrice,
                                   const CardList& lstSrcPlayes, const std::vector<ItemUnitEx>& lstSrcItems);
/// The answer does not name the card, so the caller has to store the two values in it.
Result OnRecv_A_TEAMCARD_AWAKE_EXP(PacketRead& in, int64_t& price, int64_t& curExp);
enum class AwakeRefusal : uint8_t {
  NoSuchPlayer = 1,
  LowRank,
  Awakened,
  NotFull,
  BadManager,
  BadCoach,
  NotPaid,
  NotNow
};
Result OnSend_R_TEAMCARD_AWAKE(int targetUid, int managerUid, int coachUid, bool useManagerItem, bool useCoachItem);
Result OnRecv_A_TEAMCARD_AWAKE(PacketRead& in, CardChange& change);

// Potential: each stat of an awakened card has steps that can be opened and then grown. `player` becomes the user's
// card itself, not a copy.
enum class PotentialRefusal : uint8_t { NoSuchCard = 1, WrongState, NotPaid, NotPaid2, NotOffered };
Result OnSend_R_TEAMCARD_AWAKE_POTENTIAL_OPEN(int nTargetUniqueID);
Result OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_OPEN(PacketRead& in, Ptr<PlayerBase>& player);
Result OnSend_R_TEAMCARD_AWAKE_POTENTIAL_CHANGE(int nTargetUniqueID);
Result OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_CHANGE(PacketRead& in, Ptr<PlayerBase>& player);
Result OnSend_R_TEAMCARD_AWAKE_POTENTIAL_GROWUP(int nTargetUniqueID, PlayerAddStat statCategory);
Result OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_GROWUP(PacketRead& in, Ptr<PlayerBase>& player, bool& success);
Result OnSend_R_TEAMCARD_AWAKE_POTENTIAL_EXPAND(int nTargetUniqueID, PlayerAddStat statCategory);
Result OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_EXPAND(PacketRead& in, Ptr<PlayerBase>& player);
Result OnSend_R_TEAMCARD_AWAKE_POTENTIAL_REFRESH(int nTargetUniqueID);
Result OnRecv_A_TEAMCARD_AWAKE_POTENTIAL_REFRESH(PacketRead& in, Ptr<PlayerBase>& player);

// Stats transfer, for which one card is given up to improve another.
/// The result of a transfer if the client does not know one of the two cards.
inline constexpr Result kTransferCardMissing{100};
enum class StatTransferRefusal : uint8_t { NotAwakened = 1, NoGiver, GiverInUse, NotBetter, NotPaid, BadNumber };
Result OnSend_R_TEAMCARD_STAT_TRANSFER(int targetUID, int resourceUID, uint8_t count);
Result OnRecv_A_TEAMCARD_STAT_TRANSFER(PacketRead& in, Ptr<PlayerBase>& target, Ptr<PlayerBase>& resource,
                                       std::vector<PlayerAddStat>& lstType, std::vector<uint8_t>& lstValue);

// Rank-up, which tries to give a card another star.
/// `Failed` means that the attempt was made, but had no luck. The materials are used up and `change` is filled all the
/// same.
enum class RankUpRefusal : uint8_t { NoSuchPlayer = 1, Failed, BadPlayer, BadStaff };
Result OnSend_R_RANK_UP_ENCHANT_DEST_CHOICE(int uniqueId);
Result OnRecv_A_RANK_UP_ENCHANT_DEST_CHOICE(PacketRead& in);
Result OnSend_R_RANK_UP_ENCHANT(int targetPlayerUID, int matPlayerUID, int matStaffUID, int itemUID, int itemCount);
Result OnRecv_A_RANK_UP_ENCHANT(PacketRead& in, CardChange& change);

}  // namespace Net::GProtocol
