#pragma once

#include "platform/sdk/Result.h"

/// Stands in for the outside services on a developer's machine: the user makes the choices in the fakes' windows, and
/// any call can be made to fail. What the fakes store in the preferences has keys that begin with "bench.".
namespace Fakes {

/// What can go wrong. With `BadAccount`, `BadReceipt` and `ManyMarkets` the call succeeds, but its answer is one that
/// the game cannot use.
GAME_ENUM(Fault, int, Initialize, Maintenance, Login, BadAccount, Logout, View, Push, Friends, Invitation, StoreInit,
          ManyMarkets, Shop, Purchase, BadReceipt, Restore, AdLoad, AdShow, GamesSignIn, Achievement)

/// Installs a new fake publisher, store, advert network and games service. The environment may ask for faults:
/// `FAKES_FAIL="Purchase Login=InvalidSession"`.
void Install();
void Remove();

/// Makes the next such call fail; each call of this function adds one failure.
void Fail(Fault fault, Sdk::ErrorCode code = Sdk::ErrorCode::Network);
/// Says how the call that is being made should end.
Sdk::Result Outcome(Fault fault);

/// Makes a call in the next frame. `Reply` does so with copies of the values.
void Later(Callback<> call);
template <class Answer, class... Values>
void Reply(Answer answer, Values... values) {
  Later([=] { answer(values...); });
}

}  // namespace Fakes
