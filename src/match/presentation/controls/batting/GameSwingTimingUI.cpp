/*
 * Explains a failed swing once the pitch is over: a label for the timing and a separate mark for a
 * missed aim.
 */
#include "match/presentation/controls/batting/GameSwingTimingUI.h"

#include "match/core/GameManager.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameSwingTimingUI)

bool GameSwingTimingUI::IsShownIn(StateType state) const {
  const Match::GameInfo& info = gameMgr().gameInfo;
  return (state == StateType::ThrowEnd || state == StateType::TurnEnd) && info.swing.isSwing &&
         !Match::GameInfo::IsHit(info.swing.swingType) && !info.swing.isBuntReady && !gameMgr().isHomerun();
}

void GameSwingTimingUI::Apply() {
  using namespace CustomColor;
  constexpr int kVeryFastText = 910115;
  const Match::GameInfo& info = gameMgr().gameInfo;
  const std::array colors{Color_15, Color_12, Color_08, Color_12, Color_15};
  // The timing serves as an index from 0 to 4, into both the colours and a run of consecutive
  // texts: 2 gives text 910117 in Color_08. A value outside that range leaves the label as it was.
  if (HasIndex(colors, info.swing.swingTiming)) {
    UIUtil::SetLabel(label_Timing, StringId{kVeryFastText + ToInt(info.swing.swingTiming)},
                     At(colors, info.swing.swingTiming));
  }
  // With automatic aim the user did not place the bat, so a miss is not put down to their aim.
  object_MissGroup->SetActive(info.swing.isContactMiss && !gameMgr().isAutoTracking());
}
