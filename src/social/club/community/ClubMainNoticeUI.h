#pragma once

#include "ui/screens/UIBase.h"

/// The club house's notice, newest event and last line of the chat.
// Partial: only its place there.
class ClubMainNoticeUI : public UIBase {
 public:
  void Apply() {}
};
