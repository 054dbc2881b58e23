#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/boxes/NotOpenYet.h"
#include "ui/screens/UIBase.h"

/// The derby's entrants, and the question whether to play.
// Partial: only what the scene and the home call.
class SeasonHRDerbyStartBoxUI : public UIBase {
 public:
  static void Open(dgMsgInvoke /*onMsg*/) { ShowNotOpenYet(); }
};
