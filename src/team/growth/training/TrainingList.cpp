#include "team/growth/training/TrainingList.h"

#include "team/growth/training/TrainingPhaseUI.h"
#include "team/growth/widgets/GrowthCardItem.h"

std::vector<GrowthCardList::SortOption> TrainingList::Sorts() {
  using namespace Manage::Utility;
  return {{StringId{925600}, CompareByMainPosition},
          {StringId{925518}, CompareByOverRall},
          {StringId{925519}, CompareByOverRall_Down},
          {StringId{925650}, CompareByTrainingPhase},
          {StringId{925651}, CompareByTrainingPhase_Down}};
}

void TrainingList::FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card, const Ptr<PlayerBase>& chosen) {
  if (card == chosen) cell.SetSelect(Card::SelectType::Dest);
  cell.object().Find<TrainingPhaseUI>("uiPhase")->SetPhase(card);
}
