#pragma once

#include "user/GameMoney.h"

/// Checks of a price against the user's wallet.
namespace Manage::App::Utility {

/// When the money is short, a toast says so.
bool IsValidByMoney(E_GAME_MONEY moneyType, int64_t useMoney, const Text& msg = {});
/// When gold or diamonds are short, a box offers the shop.
bool OpenMoveShopMessageBox(E_GAME_MONEY moneyType, int64_t useMoney, const Text& msg = {});

// The items that stand for each kind of money.
int GetDefaultGoldItemID();
int GetDefaultCPIShopItemID();

}  // namespace Manage::App::Utility
