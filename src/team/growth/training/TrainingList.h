#pragma once

#include "team/growth/widgets/GrowthCardList.h"

/// Shared by the lists in which the user picks a card to train, or one that is to receive a trained phase.
namespace TrainingList {

std::vector<GrowthCardList::SortOption> Sorts();
/// Shows the grades of the card's ten phases of training, and marks it if it is the chosen one.
void FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card, const Ptr<PlayerBase>& chosen);

}  // namespace TrainingList
