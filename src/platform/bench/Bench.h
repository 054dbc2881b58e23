#pragma once

#include "platform/sdk/Result.h"

/// Outside services of our own, for machines that have none: a person drives them, and they fail on demand.
namespace Bench {

/// What can go wrong. `BadAccount`, `BadReceipt` and `ManyMarkets` are reported as successes.
GAME_ENUM(Fault, int, Initialize, Maintenance, Login, BadAccount, Logout, View, Push, Friends, Invitation, StoreInit,
          ManyMarkets, Shop, Purchase, BadReceipt, Restore, AdLoad, AdShow, GamesSignIn, Achievement)

/// Puts new ones in place of the publisher's platform, the store, the adverts and the games service. The environment
/// may ask for faults: `BENCH_FAIL="Purchase Login=InvalidSession"`.
void Install();
void Remove();

/// The next such call fails, once for each time that this was said.
void Fail(Fault fault, Sdk::ErrorCode code = Sdk::ErrorCode::Network);
/// How the call that is being made now ends.
Sdk::Result Outcome(Fault fault);

/// Calls in the next frame, with copies of the values.
void Later(Callback<> call);
template <class Answer, class... Values>
void Reply(Answer answer, Values... values) {
  Later([=] { answer(values...); });
}

}  // namespace Bench
