#pragma once

/// Outside services that the game uses. All answer on the main thread, one frame later at the earliest.
namespace Sdk {

GAME_ENUM(ErrorCode, int, Success = 0, NotInitialized = -1, InvalidParameter = -2, Network = -5, Canceled = -6,
          InvalidResponse = -8, InvalidSession = -9, Maintenance = -12, UserOut = -16, PaymentDeclined = -20,
          NothingToRestore = 10)

/// How a call to the publisher's platform or to the store ended.
struct Result {
  bool isSuccess() const { return errorCode == ErrorCode::Success; }
  std::string ToString() const { return Format("{0} ({1}) {2}", NameOf(errorCode), ToInt(errorCode), errorMessage); }

  ErrorCode errorCode = ErrorCode::Success;
  std::string errorMessage = {};
};

template <class... Args>
using Answer = Callback<const Result&, Args...>;

}  // namespace Sdk
