/*
 * Hands one match record to the three parts of the start screen. `Apply` fills them all and sets
 * the timer, after which `RefreshTime` updates only the timer.
 */
#include "modes/versus/start/VersusMatchStartSceneUI.h"

#include "match/presentation/widgets/ControlTimerUI.h"
#include "modes/versus/start/VersusMatchMiddle.h"
#include "modes/versus/start/VersusMatchNormalBottom.h"
#include "modes/versus/start/VersusMatchTop.h"

TEMPLATE("Versus/VersusMatchStartSceneUI", VersusMatchStartSceneUI)

void VersusMatchStartSceneUI::Describe(Fields& f) { FIELDS(uiMatchTop, uiMatchMiddle, uiMatchBottom); }

void VersusMatchStartSceneUI::Apply(const VersusInfo& info, float time) {
  // `true` asks for the stake by the present points, as the log of the start does.
  uiMatchTop->Initalize(info, true);
  uiMatchMiddle->Apply(info);
  uiMatchMiddle->uiTimer->Apply(time);
  uiMatchBottom->Apply(info);
}

void VersusMatchStartSceneUI::RefreshTime(float time) { uiMatchMiddle->uiTimer->RefreshTime(time); }
