#pragma once

#include "engine/scene/Routine.h"

/// The terms under which a purchase for real money can be withdrawn.
namespace WithdrawalUI {

struct WithdrawalURL {
  std::string url;
};

/// What was read last.
inline std::optional<WithdrawalURL> withdrawalURL;

/// Empty while no service is known.
std::string withdrawalJsonURL();
/// Reads `withdrawalURL` anew; without an answer it stays as it was.
Routine AsyncLoadJson(std::string url);
/// The law of the user's country asks for the notice.
bool isRequired();
void Open();

}  // namespace WithdrawalUI
