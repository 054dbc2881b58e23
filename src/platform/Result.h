#pragma once

#include "platform/sdk/Result.h"

namespace Brackwood {

/// How a platform call ended, as the game sees it.
struct Result {
  Result(int errorCode, std::string errorMsg) : errorCode(errorCode), errorMsg(std::move(errorMsg)) {}
  explicit Result(const Sdk::Result& answer) : Result(ToInt(answer.errorCode), answer.errorMessage) {}

  bool IsSuccess() const { return errorCode == 0; }
  std::string toString() const {
    return "\n\n[RESULT] { errorCode : " + std::to_string(errorCode) + ", errorMsg : " + errorMsg + " }\n\n";
  }

  int errorCode;
  std::string errorMsg;
};

}  // namespace Brackwood
