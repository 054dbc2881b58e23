#pragma once

#include "net/Result.h"
#include "ui/boxes/MessageUI.h"

namespace Net {

/// The toast that one result of the server leads to.
struct ResultToast {
  int code, text;
  /// Negative for the standard time.
  float seconds = -1;
  bool blocks = true;
};

/// In place of a code: every failure that no earlier row names.
constexpr int kAnyFailure = -1;

inline void ShowResult(Result result, std::initializer_list<ResultToast> toasts) {
  for (const ResultToast& toast : toasts) {
    if (toast.code == result.server() || (toast.code == kAnyFailure && !result.isOK())) {
      return MessageUI::Active(StringId{toast.text}, {toast.seconds, toast.blocks});
    }
  }
}

}  // namespace Net
