/*
 * Builds cards for tests, either a single one or a whole collection in the CardManager.
 * FillCardManager derives some traits from the card's ID and draws the others from one generator
 * with a fixed seed, which Train shares. An added, removed or reordered draw therefore changes the
 * cards that follow.
 */
#include "tests/support/Cards.h"

#include <random>

#include "cards/PlayerFactory.h"
#include "cards/tables/PlayerTBL.h"
#include "tests/support/Tables.h"

namespace TestCards {
namespace {

void Train(PlayerBase& card, int phases, std::minstd_rand& random) {
  for (int phase = 1; phase <= phases; ++phase) {
    int grade = 1 + random() % 4;
    StatValues gains{};
    // Pitchers gain in stats 0 to 6, batters in 7 to 13.
    gains[(card.isPitcher() ? 0 : 7) + random() % 7] = grade;
    card.training.SetGrade(TrainingPhase{phase}, TrainingGrade{grade}, gains);
  }
  if (phases > 0) card.RefreshTrainingStatus();
}

void Awaken(PlayerBase& card, int grade) {
  card.Set_Awakening(true);
  card.Set_PotentialGrade(PotentialGrade{grade});
  for (int index = 0; index < 7; ++index) {
    PlayerAddStat stat{(card.isPitcher() ? 0 : 7) + index};
    card.Set_PotentialOpen(stat, grade + 2);
    // Keeps the grown value below the opened one: grade 1 opens 3 and grows 0, 1, 2, 0, 1, 2, 0.
    card.Set_PotentialGrown(stat, index % (grade + 2));
  }
}

}  // namespace

Ptr<PlayerBase> Card(int playerID, int enchant, int rank) {
  LoadTables();
  return PlayerFactory::BuildNewCard(playerID, enchant, rank);
}

CardList FillCardManager(int count) {
  LoadTables();
  CardManager& manager = CardManager::Inst();
  manager.Initialize(std::max(count + 50, 100));
  std::minstd_rand random(7);
  auto below = [&](int bound) { return static_cast<int>(random() % bound); };
  for (int uniqueID = 1; uniqueID <= count; ++uniqueID) {
    const PlayerData& design = At(PlayerTBL::Rows(), uniqueID * 47 % PlayerTBL::GetCount());
    int enchant = uniqueID % 6 == 0 ? 10 : 1 + below(7);
    // Every sixth card has enchant 10 and a rank that cycles from 0 to 3: card 6 gets rank 1, card
    // 24 rank 0.
    PlayerBase& card = *manager.BuildCard(uniqueID, design.playerID, enchant, uniqueID % 6 == 0 ? uniqueID / 6 % 4 : 0);
    Train(card, below(enchant + 1), random);
    if (card.isAwakenable()) Awaken(card, 1 + below(6));
    int skill = (card.isPitcher() ? 7 : 1) + below(6);
    // Batters draw skills 1 to 6 and pitchers 7 to 12, so skill 12 with a last draw of 5 gives
    // 340126. Every fifth card keeps the skill it was built with.
    if (uniqueID % 5 != 0) card.skillUID = 340000 + 10 * skill + 1 + below(6);
    card.playStyle = PlayStyle{1 + below(4)};
    card.condition = ConditionState{below(5)};
    card.SetRemainRecharter(uniqueID % 3 == 0 ? below(31) : 30);
    card.SetRentalState(uniqueID % 29 == 0);
    card.isLock = uniqueID % 11 == 0;
    // Overall 60 at enchant 3 costs 100 * 15 * 9 = 13,500. The floor of 1 keeps the price positive
    // for an overall of 45 or less.
    card.price = int64_t{100} * std::max(card.overall() - 45, 1) * enchant * enchant;
  }
  return manager.GetPlayers();
}

}  // namespace TestCards
