#pragma once

#include "engine/scene/Routine.h"

/// The terms under which users can withdraw from a purchase for real money.
namespace WithdrawalUI {

struct WithdrawalURL {
  std::string url;
};

/// The address of the terms; empty until it has been read.
inline std::optional<WithdrawalURL> withdrawalURL;

/// The address of the file from which `withdrawalURL` is read. It is empty if `AppConfig::serviceHost` is empty.
std::string withdrawalJsonURL();
/// Reads `withdrawalURL`; if that fails, it stays as it was.
Routine AsyncLoadJson(std::string url);
/// True if the law requires the terms to be shown, judging by the user's language.
bool isRequired();
void Open();

}  // namespace WithdrawalUI
