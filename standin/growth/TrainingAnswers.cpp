#include "cards/growth/ManageTrainingStepTBL.h"
#include "cards/staff/StaffTypes.h"
#include "cards/tables/PlayerTBL.h"
#include "standin/Answer.h"
#include "standin/deeds/Deeds.h"
#include "standin/growth/Materials.h"
#include "standin/growth/TrainingSeries.h"
#include "team/growth/messages/GrowthMessages.h"
#include "team/growth/training/tables/ManageTrainingResultTBL.h"
#include "team/growth/training/tables/ManageTrainingTransferTBL.h"
#include "user/items/ItemTypes.h"

using namespace StandIn;
using namespace TeamManage::Upgrade::Utility;

namespace {

Card* FindCard(User& user, int id) { return user.cards.contains(id) ? &user.cards.at(id) : nullptr; }

bool IsPitcher(const Card& card) {
  const PlayerData* player = PlayerTBL::GetData(card.playerID);
  return player && player->isPitcher();
}

bool IsOpen(const Card& card, TrainingPhase phase) {
  const TrainingStepData* step = ManageTrainingStepTBL::Find(IsPitcher(card), phase);
  return step && card.enchant >= step->enchant;
}

const Card::TrainedPhase* FindPhase(const Card& card, TrainingPhase phase) {
  return FindIf(card.training, [&](const auto& trained) { return trained.phase == ToInt(phase); });
}

void Forget(Card& card, TrainingPhase phase) {
  std::erase_if(card.training, [&](const auto& trained) { return trained.phase == ToInt(phase); });
}

void Learn(Card& card, const Card::TrainedPhase& trained) {
  Forget(card, TrainingPhase{trained.phase});
  card.training.push_back(trained);
}

/// Rolls the grade of a training. A low roll brings the best grade, and events and coaches make that grade likelier.
const TrainingResultData& DrawGrade(Peers& peers, const User& user, bool isPitcher, TrainingPhase phase) {
  constexpr int kPerPercent = BASE_PERCENTILE / 100;
  using enum Staff::TeamEffectType;
  auto rows = ManageTrainingResultTBL::FindRows(
      [&](const auto& row) { return row.isPitcher == isPitcher && row.phase == phase; });
  std::ranges::sort(rows, std::greater(), &TrainingResultData::grade);
  std::vector<int> bounds;
  for (int sum = 0; const TrainingResultData* row : rows) bounds.push_back(sum += row->chance * kPerPercent);
  int bonus = At(bounds, 0) / 100 * peers.growthEvents[GrowthEvent::TrainingPerfect] +
              StaffRate(user, isPitcher ? TrainingPitcher : TrainingBatter);
  int roll = peers.Roll(bounds.back() + bonus) - bonus;
  return *At(rows, std::ranges::upper_bound(bounds, roll) - bounds.begin());
}

/// The points that a training with this result adds to each stat. Its random points all go to one of the seven stats of
/// a pitcher or of a batter.
StatValues DrawGains(Peers& peers, const TrainingResultData& row) {
  constexpr int kStatsOfRole = ToInt(PlayerAddStat::B_LContact);
  StatValues gains;
  std::copy_n(row.stats.begin(), kStatCount, gains.begin());
  if (int random = row.GetStat(TrainingStat::A_Random))
    At(gains, (row.isPitcher ? 0 : kStatsOfRole) + peers.Roll(kStatsOfRole)) += random;
  return gains;
}

auto Bytes(StatValues values) {
  return [values](PacketWriter& out) {
    for (int value : values) out.Write(uint8_t(value));
  };
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_TRAINING) {
  using enum Net::GProtocol::TrainingRefusal;
  User& user = session.user();
  const GrowthEvents& events = session.peers().growthEvents;
  Card* card = FindCard(user, in.ReadInt32());
  auto phase = in.ReadEnum<TrainingPhase>();
  int shownPoints = in.ReadInt32();
  auto goal = in.ReadEnum<TrainingGrade>();
  int runs = in.ReadInt32(), done = in.ReadInt32(), shownCash = in.ReadInt32();
  if (!card) return session.Reply(NoSuchPlayer);

  TrainingSeries& running = user.Of<TrainingSeries>();
  TrainingSeries series{card->uniqueID, ToInt(phase), ToInt(goal), runs};
  bool isFirst = done == 0;
  bool mayRun = isFirst ? runs > 0 && !FindPhase(*card, phase) : running.GoesOnWith(series, done);
  if (!IsOpen(*card, phase) || !mayRun) return session.Reply(NotTrainable);
  int points = Discounted(GetOriginTrainingPoint(IsPitcher(*card), phase), events[GrowthEvent::TrainingPoint]);
  int resetCash = Discounted(GetResetCostByTrainingPhase(phase), events[GrowthEvent::TrainingReset]);
  int cash = isFirst ? 0 : resetCash;
  if (shownPoints != points || shownCash != resetCash || user.trainingPoints < points || user.cash < cash)
    return session.Reply(NotPaid);

  user.trainingPoints -= points;
  user.cash -= cash;
  const TrainingResultData& result = DrawGrade(session.peers(), user, IsPitcher(*card), phase);
  StatValues gains = DrawGains(session.peers(), result);
  Learn(*card, {ToInt(phase), ToInt(result.grade), gains});
  Did(user, Deed::Training);
  if (isFirst) running = series;
  running.grades.push_back(ToInt(result.grade));
  session.Reply(kOK, card->uniqueID, uint8_t(phase), uint8_t(result.grade), Bytes(gains), user.trainingPoints,
                uint8_t(goal), runs, done + 1, cash, user.cash, Counted<uint8_t>(running.grades));
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_TRAINING_RESET) {
  using enum Net::GProtocol::TrainingResetRefusal;
  User& user = session.user();
  Card* card = FindCard(user, in.ReadInt32());
  auto phase = in.ReadEnum<TrainingPhase>();
  int shownCash = in.ReadInt32();
  if (!card) return session.Reply(NoSuchPlayer);
  if (!FindPhase(*card, phase)) return session.Reply(NotTrained);
  int cash = Discounted(GetResetCostByTrainingPhase(phase), session.peers().growthEvents[GrowthEvent::TrainingReset]);
  if (shownCash != cash || user.cash < cash) return session.Reply(NotPaid);

  user.cash -= cash;
  Forget(*card, phase);
  user.Of<TrainingSeries>() = {};
  session.Reply(kOK, card->uniqueID, uint8_t(phase), Bytes(card->TrainedStats()), cash, user.cash);
}

ANSWER(PROTOCOL_TYPE::R_TEAMCARD_TRAINING_TRANSFER) {
  constexpr uint8_t kByItem = 1, kByCash = 2;
  constexpr int kBadCard = 1, kNotPaid = 2, kBodyBytes = 3 + 2 * 4 + 2 * kStatCount + 8 + 2 * 4;
  User& user = session.user();
  Card* receiver = FindCard(user, in.ReadInt32());
  Card* source = FindCard(user, in.ReadInt32());
  auto phase = in.ReadEnum<TrainingPhase>();
  uint8_t payment = in.ReadByte();
  int amount = in.ReadInt32(), stackID = in.ReadInt32();

  const TrainingTransferData* price = ManageTrainingTransferTBL::Find(phase);
  bool arePair = source && receiver && source != receiver && IsPitcher(*source) == IsPitcher(*receiver);
  if (!price || !arePair || !FindPhase(*source, phase) || !IsOpen(*receiver, phase))
    return session.Reply(kBadCard, Zeros(kBodyBytes));
  if (payment == kByCash && amount == price->diaAmount && user.cash >= amount) {
    user.cash -= amount;
  } else if (payment != kByItem || amount != price->itemAmount || PiecesOf(user, stackID) < 1 ||
             user.items.at(stackID).itemID != price->itemID ||
             !user.Spend(stackID, ITEM_EFFECT_CATEGORY::TrainingHelpItem, amount)) {
    return session.Reply(kNotPaid, Zeros(kBodyBytes));
  }

  Card::TrainedPhase moved = *FindPhase(*source, phase);
  Forget(*source, phase);
  Learn(*receiver, moved);
  user.Of<TrainingSeries>() = {};
  session.Reply(int{kOK}, uint8_t(phase), payment, uint8_t(moved.grade), receiver->uniqueID, source->uniqueID,
                Bytes(moved.gains), Bytes(source->TrainedStats()), user.cash, payment == kByItem ? amount : 0, stackID);
}
