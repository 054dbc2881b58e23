#include "team/recruit/pieces/widgets/PlayerPieceItemUI.h"

#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "team/recruit/pieces/PlayerPieceUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(PlayerPieceItemUI)

using Manage::Utility::GetStringFormat;

void PlayerPieceItemUI::Describe(Fields& f) { FIELDS(texture_Icon, label_Name, label_Count, label_Bonus); }

void PlayerPieceItemUI::Apply(PieceGrade grade, int count) {
  constexpr int kCount = 928050;
  Show(grade, GetStringFormat(kCount, count), "", count == 0);
}

void PlayerPieceItemUI::Apply(PieceGrade grade, int min, int max, int bonus) {
  constexpr int kRange = 928044, kBonus = 928045;
  if (max == 0) return Apply(grade, 0);
  Show(grade, GetStringFormat(kRange, min, max), bonus > 0 ? GetStringFormat(kBonus, bonus) : "", false);
}

void PlayerPieceItemUI::Show(PieceGrade grade, const Text& count, const Text& bonus, bool isNone) {
  PlayerPieceUtility::ShowIcon(texture_Icon, grade);
  UIUtil::SetLabel(label_Name, PlayerPieceUtility::GetNameStringID(grade));
  UIUtil::SetLabel(label_Count, count);
  UIUtil::SetAlpha(label_Count, isNone ? 0.35f : 1);
  UIUtil::SetLabel(label_Bonus, bonus);
}
