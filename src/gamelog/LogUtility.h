#pragma once

namespace Log::LogUtility {

/// Whether the item stands for one of the three kinds of money.
bool IsMoney(int itemID);

}  // namespace Log::LogUtility
