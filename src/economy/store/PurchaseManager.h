#pragma once

struct GoodsData;

/// Every buy button of the shop calls this.
namespace PurchaseManager {

/// Buys the chosen amount of the product (`selSlotIndex`) with the game's money, or at the device's store; true if a
/// purchase has begun.
bool Purchase(const Ptr<GoodsData>& goods);

}  // namespace PurchaseManager
