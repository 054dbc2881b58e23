#pragma once

struct GoodsData;

/// What every buy button of the shop calls.
namespace PurchaseManager {

/// Pays for the selected slot with the game's money or at the store; true when a purchase was started.
bool Purchase(const Ptr<GoodsData>& goods);

}  // namespace PurchaseManager
