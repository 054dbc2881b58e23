#include "standin/cards/Cards.h"

#include "cards/PlayerBase.h"
#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "net/PacketWriter.h"
#include "team/staff/StaffBase.h"

namespace StandIn {

int64_t MarketPrice(int playerID, int enchant, int rank) {
  // Special cards stand in their club's ids from place 101 on, the rarest last.
  constexpr int kFirstSpecial = 101;
  constexpr std::array kPercentOfLevel{100, 100, 130, 170, 220, 290, 380, 500, 660, 880, 1200};
  int rarity = std::max(0, playerID % 1000 - kFirstSpecial + 1);
  int64_t atFirstLevel = 2000 + playerID % 7 * 100 + 3000 * rarity;
  return atFirstLevel * At(kPercentOfLevel, std::min(enchant, Count(kPercentOfLevel) - 1)) / 100 * (2 + rank) / 2;
}

Card Card::New(int playerID) {
  return {.playerID = playerID, .playStyle = 1, .price = MarketPrice(playerID, 1, 0)};
}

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
  for (auto [stat, steps] : potential) built->Set_PotentialGrown(PlayerAddStat(stat), steps.grown);
  for (auto [stat, sum] : transferred) built->SetTransferStats(PlayerAddStat(stat), sum);
  return built;
}

std::array<uint8_t, kStatCount> Card::AddedStats() const {
  using enum StatusCategory;
  if (!PlayerTBL::GetData(playerID)) return {};
  Bit32Flag layers;
  for (auto layer : {Training, SpecialBonus, Awakening, StatusCategory::Potential, StatsTransfer})
    layers.Active(ToInt(layer));
  Ptr<PlayerBase> built = Build();
  std::array<uint8_t, kStatCount> added;
  for (int stat = 0; stat < kStatCount; ++stat) added[stat] = built->GetStat(PlayerAddStat{stat}, layers);
  return added;
}

void Card::WriteSteps(PacketWriter& out, uint8_t Potential::*steps) const {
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
