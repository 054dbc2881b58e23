#pragma once

#include "cards/PlayerBase.h"

namespace Manage::Utility {

/// If any of the cards wear equipment, adds a warning to the question: the equipment will be lost with them.
std::string WithGearLoss(std::string question, const CardList& cards);

}  // namespace Manage::Utility
