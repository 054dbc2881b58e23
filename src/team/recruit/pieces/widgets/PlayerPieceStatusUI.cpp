#include "team/recruit/pieces/widgets/PlayerPieceStatusUI.h"

#include "engine/scene/FieldList.h"
#include "engine/ui/ProgressBar.h"
#include "team/recruit/pieces/PlayerPieceUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerPieceStatusUI)

void PlayerPieceStatusUI::Describe(Fields& f) { FIELDS(texture_Icon, label_Title, label_Count, progress_Count); }

void PlayerPieceStatusUI::Apply(PieceGrade grade, int curCount, int maxCount) {
  PlayerPieceUtility::ShowIcon(texture_Icon, grade);
  UIUtil::SetLabel(label_Title, PlayerPieceUtility::GetNameStringID(grade));
  UIUtil::SetLabel(label_Count, PlayerPieceUtility::OfNeeded(curCount, maxCount));
  progress_Count->SetQuietly(maxCount > 0 ? float(curCount) / maxCount : 0);
}
