#pragma once

#include "team/growth/widgets/GrowthCardList.h"

/// What the card lists of training and of pass-down have in common.
namespace TrainingList {

std::vector<GrowthCardList::SortOption> Sorts();
/// The card's ten phases, and the mark of the chosen card.
void FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card, const Ptr<PlayerBase>& chosen);

}  // namespace TrainingList
