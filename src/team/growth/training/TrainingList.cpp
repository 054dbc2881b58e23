/*
 * Supplies the sort orders and the cell contents that the lists of cards for training have in
 * common. Overall rating and training progress each come with two opposite comparators.
 */
#include "team/growth/training/TrainingList.h"

#include "cards/growth/TrainingPhaseUI.h"
#include "team/growth/widgets/GrowthCardItem.h"

std::vector<GrowthCardList::SortOption> TrainingList::Sorts() {
  constexpr StringId kPosition{925600}, kHighestOverall{925518}, kLowestOverall{925519}, kMostTrained{925650},
      kLeastTrained{925651};
  using namespace Manage::Utility;
  return {{kPosition, CompareByMainPosition},
          {kHighestOverall, CompareByOverRall},
          {kLowestOverall, CompareByOverRall_Down},
          {kMostTrained, CompareByTrainingPhase},
          {kLeastTrained, CompareByTrainingPhase_Down}};
}

void TrainingList::FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card, const Ptr<PlayerBase>& chosen) {
  if (card == chosen) cell.SetSelect(Card::SelectType::Dest);
  // The result of Find is used untested, so the cell's layout must have a child named "uiPhase".
  cell.object().Find<TrainingPhaseUI>("uiPhase")->SetPhase(card);
}
