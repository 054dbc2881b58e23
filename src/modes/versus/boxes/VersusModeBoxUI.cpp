/*
 * Fills what the boxes for a single mode share, the title and the matches played against the
 * weekly minimum, and returns the mode's info for the derived box to go on with.
 */
#include "modes/versus/boxes/VersusModeBoxUI.h"

#include "engine/scene/FieldList.h"
#include "modes/versus/VersusManager.h"
#include "modes/versus/VersusUtility.h"
#include "modes/versus/lobby/VersusTexts.h"
#include "ui/boxes/BoxFrames.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

void VersusModeBoxUI::Describe(Fields& f) {
  PopupUI::Describe(f);
  FIELDS(frame, label_MinMatchCount);
}

const VersusInfo* VersusModeBoxUI::ApplyMode(Versus::eModeType mode) {
  constexpr StringId kDone{912025};
  modeType = mode;
  frame->SetTitleString(Versus::GetModeTitle(mode));
  const VersusInfo* info = VersusManager::Inst().GetVersusInfo(mode);
  // The mode and the title are already set here, but the match count keeps its former text.
  // Callers have to check for null.
  if (!info) return nullptr;
  int played = info->matchTotalCount(), asked = Versus::Utility::minMatchCount();
  played > asked ? UIUtil::SetLabel(label_MinMatchCount, kDone, CustomColor::Color_12)
                 : UIUtil::SetLabel(label_MinMatchCount, Format("{0}/{1}", played, asked), CustomColor::Color_07);
  return info;
}
