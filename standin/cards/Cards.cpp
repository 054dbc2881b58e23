/*
 * Prices cards and turns the kept records into the game's own card objects. MarketPrice starts
 * from the player's row and scales it by level and rank, and new cards store the result.
 * Card::Build replays the kept growth onto a fresh card, and AddedStats reads its sums from that
 * built card rather than from the records. StaffCard::Stats does the same for staff.
 */
#include "standin/cards/Cards.h"

#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/staff/StaffBase.h"
#include "cards/tables/PlayerTBL.h"
#include "net/PacketWriter.h"

namespace StandIn {

namespace {

int64_t LeastPrice(int kind) {
  constexpr std::pair<int, int> kOfSpecialKinds[] = {{3, 12000}, {5, 20000}, {6, 35000}, {7, 70000}, {28, 90000}};
  const auto* special = FindIf(kOfSpecialKinds, [&](const auto& entry) { return entry.first == kind; });
  return special ? special->second : 2000;
}

/// Every point of the overall raises the price by a fifth, and above 80 by a tenth.
int64_t PriceAtFirstLevel(const PlayerData& player) {
  constexpr int kUsual = 66, kStar = 80, kStats = 7;
  // The overall is the seven stats' sum divided by seven, rounded down. An overall of 67 gives
  // 2300 * 1.2 = 2760, rounded to 2,800; a card of kind 3 would still cost its least price,
  // 12,000.
  int overall = player.playerStatus / kStats;
  double price = 2300 * std::pow(1.2, std::min(overall, kStar) - kUsual) * std::pow(1.1, std::max(overall - kStar, 0));
  return std::max(std::lround(price / 100) * 100, LeastPrice(player.kind));
}

}  // namespace

int64_t MarketPrice(int playerID, int enchant, int rank) {
  constexpr std::array kPercentOfLevel{100, 100, 130, 170, 220, 290, 380, 500, 660, 880, 1200};
  const PlayerData* player = PlayerTBL::Find(playerID);
  int64_t atFirstLevel = player ? PriceAtFirstLevel(*player) : LeastPrice(0);
  // Levels above 10 count as 10, the end of the list. Each rank adds half: 2,800 at level 3 is 170
  // percent, or 4,760, and rank 1 makes it 4760 * 3 / 2 = 7,140.
  return atFirstLevel * At(kPercentOfLevel, std::min(enchant, Count(kPercentOfLevel) - 1)) / 100 * (2 + rank) / 2;
}

Card Card::New(int playerID) { return {.playerID = playerID, .playStyle = 1, .price = MarketPrice(playerID, 1, 0)}; }

StatValues Card::TrainedStats() const {
  StatValues sums{};
  for (const TrainedPhase& trained : training) std::ranges::transform(sums, trained.gains, sums.begin(), std::plus());
  return sums;
}

Ptr<PlayerBase> Card::Build() const {
  Ptr<PlayerBase> built = PlayerFactory::BuildNewCard(playerID, enchant, rank);
  if (!built) throw GameError(Format("there is no player {0}", playerID));
  built->uniqueID = uniqueID;
  for (auto& [phase, grade, gains] : training)
    built->training.SetGrade(TrainingPhase(phase), TrainingGrade(grade), gains);
  built->RefreshTrainingStatus();
  built->Set_Awakening(isAwakened);
  // Only the grown steps change the built card; `open` and `extra` stay in the record.
  for (auto [stat, steps] : potential) built->Set_PotentialGrown(PlayerAddStat(stat), steps.grown);
  for (auto [stat, sum] : transferred) built->SetTransferStats(PlayerAddStat(stat), sum);
  return built;
}

std::array<uint8_t, kStatCount> Card::AddedStats() const {
  using enum StatusCategory;
  // Build throws for a player who isn't in the table, so such a card is answered here with zeros.
  if (!PlayerTBL::GetData(playerID)) return {};
  Ptr<PlayerBase> built = Build();
  std::array<uint8_t, kStatCount> added{};
  // Only these layers are summed; whatever else the built card has in its other layers is not part
  // of the result.
  for (auto layer : {Training, SpecialBonus, Awakening, StatusCategory::Potential, StatsTransfer}) {
    for (int stat = 0; stat < kStatCount; ++stat) added[stat] += built->playerStatus[layer].Get(PlayerAddStat{stat});
  }
  return added;
}

void Card::WriteSteps(PacketWriter& out, uint8_t Potential::* steps) const {
  // A stat without potential is written as 0 rather than skipped, because the bytes carry no stat
  // number and are told apart by position.
  for (int stat = 0; stat < kStatCount; ++stat)
    out.Write(potential.contains(stat) ? potential.at(stat).*steps : uint8_t{0});
}

StatValues StaffCard::Stats() const {
  Ptr<StaffBase> card = staffID != 0 ? StaffBase::BuildCard(uniqueID, staffID) : nullptr;
  if (!card) return {};
  card->SetPlayStyle(playStyle);
  card->InitStat();
  for (auto [stat, value] : bonuses) card->AddStat(PlayerAddStat{stat}, value);
  return card->addStatus;
}

}  // namespace StandIn
