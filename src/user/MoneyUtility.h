#pragma once

#include "user/GameMoney.h"

/// Checks of a price against the user's wallet.
namespace Manage::App::Utility {

bool HasMoney(E_GAME_MONEY type, int64_t amount);
/// When the money is short, a toast says so.
bool IsValidByMoney(E_GAME_MONEY moneyType, int64_t useMoney, const Text& msg = {});
/// When gold or diamonds are short, a box offers the shop.
bool OpenMoveShopMessageBox(E_GAME_MONEY moneyType, int64_t useMoney, const Text& msg = {});
/// When diamonds are short, a box offers some without leaving the screen.
bool HasDiamonds(int64_t price, const Text& title = {});
/// Opens that box, which looks like an alert when it has a title.
void OfferDiamonds(const Text& title = {});

/// Takes the user's new totals, of which a negative one means unchanged, and redraws the top bar.
void RefreshMoney(int64_t cash, int64_t point, int64_t mileage, int trainingPoint);

// The items that stand for each kind of money.
int GetDefaultGoldItemID();
int GetDefaultCPIShopItemID();

}  // namespace Manage::App::Utility
