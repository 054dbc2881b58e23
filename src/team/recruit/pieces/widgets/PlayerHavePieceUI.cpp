#include "team/recruit/pieces/widgets/PlayerHavePieceUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/pieces/PlayerPieceUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerHavePieceUI)

void PlayerHavePieceUI::Describe(Fields& f) { FIELDS(texture_Icon, label_Count, label_Change); }

void PlayerHavePieceUI::Apply(PieceGrade grade, int count) {
  itemCount = count;
  PlayerPieceUtility::ShowIcon(texture_Icon, grade);
  SetChangeCount(0);
}

void PlayerHavePieceUI::SetChangeCount(int count) {
  constexpr int kGiven = 928062;
  UIUtil::SetLabel(label_Count, Manage::Utility::GetMoneyText(itemCount - count));
  UIUtil::SetLabel(label_Change, count > 0 ? Manage::Utility::GetStringFormat(kGiven, count) : "");
}
