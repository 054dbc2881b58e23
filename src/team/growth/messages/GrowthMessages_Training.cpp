/*
 * Sends the requests to train a phase, reset it or move it to another card, and applies the
 * answers. A phase that is added gets its grade and gains, after which the card works out its
 * training totals again. A phase that is taken away goes through RemovePhase, which uses totals
 * from the server instead. Points, cash and items are settled last, whether or not the card was
 * found.
 */
#include "cards/utility/SearchUtility.h"
#include "net/Request.h"
#include "team/growth/messages/GrowthFields.h"
#include "team/growth/training/TrainingResultInfo.h"
#include "user/Balances.h"

namespace Net::GProtocol {

using namespace Growth;
using enum PROTOCOL_TYPE;
using Manage::Utility::FindPlayerCard;

namespace {

/// Takes back one of the ten phases of a card's training. `totals` is what the remaining ones add to each stat, as the
/// server has summed it up.
void RemovePhase(PlayerBase& card, TrainingPhase phase, const StatValues& totals) {
  // The phase is cleared first, then every stat total is overwritten, so none keeps a share of the
  // removed phase. If a stat had 7 and the phase gave 3 of it, the server sends 4 and 4 is stored;
  // nothing is subtracted here.
  card.training.Reset(phase);
  for (int stat = 0; stat < kStatCount; ++stat) card.trainingStatus().Set(PlayerAddStat{stat}, totals[stat]);
  card.SetTraningBounsStatus();
}

}  // namespace

Result OnSend_R_TEAMCARD_TRAINING(int uniqueId, TrainingPhase trainingPhase, int costPoint, TrainingGrade trainingGoal,
                                  int targetCnt, int completeCnt, int costCash) {
  return Request(R_TEAMCARD_TRAINING, uniqueId, uint8_t(trainingPhase), costPoint, uint8_t(trainingGoal), targetCnt,
                 completeCnt, costCash);
}

Result OnRecv_A_TEAMCARD_TRAINING(PacketRead& in, TrainingPhase& phase, CardChange& change, StatValues& addStats,
                                  TrainingResultInfo& info) {
  if (Result result = Answer(R_TEAMCARD_TRAINING, in); !result.isOK()) return result;
  int uID = in.ReadInt32(), unused;
  phase = in.ReadEnum<TrainingPhase>();
  info.currGrade = in.ReadEnum<TrainingGrade>();
  addStats = ReadStatValues(in);
  int points = in.ReadInt32();
  info.targetGrade = in.ReadEnum<TrainingGrade>();
  int64_t cash;
  // The third value is not used, but must be read to reach `cash` behind it.
  in.Into(info.selectCount, info.completeCount, unused, cash);
  // These grades are read as int, unlike the single grades above, which use the default width of
  // ReadEnum.
  info.trainingResults = in.ReadList([&] { return in.ReadEnum<TrainingGrade, int>(); });

  Ptr<PlayerBase> live = FindPlayerCard(uID);
  // A phase that was trained before is cleared outside Change, because Change takes its first copy
  // before it calls the lambda. If this were done inside, `prevPlayer` would still show the old
  // grade and its gains.
  if (live && live->training.GetGrade(phase) != TrainingGrade::None) {
    live->training.Reset(phase);
    live->RefreshTrainingStatus();
  }
  change = Change(live, [&](PlayerBase& card) {
    card.training.SetGrade(phase, info.currGrade, addStats);
    card.RefreshTrainingStatus();
  });
  UserBase::Inst().TrainingPoint_Change(points);
  ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_TRAINING_RESET(int uniqueId, TrainingPhase trainingPhase, int costCash) {
  return Request(R_TEAMCARD_TRAINING_RESET, uniqueId, uint8_t(trainingPhase), costCash);
}

Result OnRecv_A_TEAMCARD_TRAINING_RESET(PacketRead& in, Ptr<PlayerBase>& player, TrainingPhase& phase) {
  if (Result result = Answer(R_TEAMCARD_TRAINING_RESET, in); !result.isOK()) return result;
  int uID = in.ReadInt32(), unused;
  phase = in.ReadEnum<TrainingPhase>();
  // These are the card's totals without the phase, not the amounts to take off.
  StatValues totals = ReadStatValues(in);
  int64_t cash;
  in.Into(unused, cash);

  // `player` is the user's own card and not a copy, so the caller sees the reset in it. It becomes
  // null if the card is unknown, and the cash is still settled.
  player = FindPlayerCard(uID);
  if (player) RemovePhase(*player, phase, totals);
  ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_TRAINING_TRANSFER(int destUID, int srcUID, TrainingPhase srcTrainingStep,
                                           TransferPayment cashType, int cashAmount, int itemUID) {
  return Request(R_TEAMCARD_TRAINING_TRANSFER, destUID, srcUID, uint8_t(srcTrainingStep), uint8_t(cashType), cashAmount,
                 itemUID);
}

Result OnRecv_A_TEAMCARD_TRAINING_TRANSFER(PacketRead& in, Ptr<PlayerBase>& srcPlayer, Ptr<PlayerBase>& destPlayer,
                                           TrainingPhase& trainingStep) {
  // The result code of this answer is read as an int, unlike those of the other training answers.
  if (Result result = Answer<int>(R_TEAMCARD_TRAINING_TRANSFER, in); !result.isOK()) return result;
  trainingStep = in.ReadEnum<TrainingPhase>();
  auto payment = TransferPayment{in.ReadByte()};
  auto grade = in.ReadEnum<TrainingGrade>();
  int destUID = in.ReadInt32(), srcUID = in.ReadInt32();
  // Two sets of stats follow each other: first what the phase gives to the receiving card, then
  // what the giving card has left.
  StatValues gains = ReadStatValues(in), totalsLeft = ReadStatValues(in);
  int64_t cash;
  UsedItem item;
  // Here the count comes before the unique id, the reverse of UsedItem::Read, so that function
  // can't be used.
  in.Into(cash, item.count, item.uniqueID);

  srcPlayer = FindPlayerCard(srcUID);
  destPlayer = FindPlayerCard(destUID);
  // Each card is handled on its own, so if one is unknown the other is still updated.
  if (srcPlayer) RemovePhase(*srcPlayer, trainingStep, totalsLeft);
  if (destPlayer) {
    destPlayer->training.SetGrade(trainingStep, grade, gains);
    destPlayer->RefreshTrainingStatus();
  }
  // The cash and item fields are read for both kinds of payment, but only those of the kind that
  // was used are applied.
  if (payment == TransferPayment::Cash) ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  if (payment == TransferPayment::Item) item.Apply();
  return Result::OK;
}

}  // namespace Net::GProtocol
