#include "team/recruit/pieces/widgets/PlayerPieceChangeUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "team/recruit/pieces/PlayerPieceUtility.h"
#include "ui/controls/CountUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerPieceChangeUI)

void PlayerPieceChangeUI::Describe(Fields& f) {
  FIELDS(texture_Icon, label_Title, label_Count, progress_Count, input_Count);
}

void PlayerPieceChangeUI::Apply(PieceGrade newGrade, int inserted, int needed, int userPiece) {
  grade = newGrade;
  curCount = inserted;
  maxCount = needed;
  maxInputCount = std::clamp(needed - inserted, 0, std::max(userPiece, 0));
  selectCount = 0;
  input_Count->onAsk = {this, &PlayerPieceChangeUI::Select};
  PlayerPieceUtility::ShowIcon(texture_Icon, grade);
  Refresh();
}

void PlayerPieceChangeUI::Refresh() {
  constexpr int kOfWithChoice = 928075;
  const UIColor kOpen("FFFFFF"), kFull("12D480");
  int count = curCount + selectCount;
  input_Count->Show(selectCount, maxInputCount);
  UIUtil::SetLabel(label_Title, PlayerPieceUtility::GetNameStringID(grade), count < maxCount ? kOpen : kFull);
  UIUtil::SetLabel(label_Count, selectCount > 0 ? Manage::Utility::GetStringFormat(kOfWithChoice, count, maxCount)
                                                : PlayerPieceUtility::OfNeeded(count, maxCount));
  progress_Count->SetQuietly(maxCount > 0 ? float(count) / maxCount : 0);
  changeUseCount(grade, selectCount);
}

void PlayerPieceChangeUI::Select(int count) {
  if (count > maxInputCount) CountUI::TellMost(maxInputCount);
  selectCount = std::min(count, maxInputCount);
  Refresh();
}
