#pragma once

#include "cards/PlayerBase.h"

namespace Manage::Utility {

/// What a question about cards that are used up says: `question`, and that their gear goes too, if they wear any.
std::string WithGearLoss(std::string question, const CardList& cards);

}  // namespace Manage::Utility
