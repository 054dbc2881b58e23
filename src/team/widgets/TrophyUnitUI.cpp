/*
 * Shows a trophy's icon, name, count and description, with the table row found by ID or by type;
 * both ways meet in `Show`.
 */
#include "team/widgets/TrophyUnitUI.h"

#include "app/text/TextUtility.h"
#include "engine/draw/Texture.h"
#include "ui/screens/UIUtil.h"
#include "user/trophies/TrophyTBL.h"

namespace Unit {

COMPONENT(TrophyUnitUI)

void TrophyUnitUI::Describe(Fields& f) { FIELD(trophyInfo); }

void TrophyUnitUI::Apply(int trophyID, int count) { Show(TrophyTBL::GetData(trophyID), count); }

void TrophyUnitUI::Apply(TrophyDefineType trophyType, int count) { Show(TrophyTBL::GetDataByType(trophyType), count); }

void TrophyUnitUI::Show(const TrophyTBLData* row, int count) {
  using namespace Manage::Utility;
  // An empty row stands in for a missing one, so every control is still rewritten and nothing
  // stays from the trophy shown before.
  const TrophyTBLData trophy = row ? *row : TrophyTBLData{};
  UIUtil::SetTexture(trophyInfo.texture_TrophyIcon, GetTrophyIcon(trophy.iconName));
  UIUtil::SetLabel(trophyInfo.label_Name, trophy.name);
  UIUtil::SetLabel(trophyInfo.label_Count, Format("x{0}", count));
  // The row's `condition` is the value put into its description text.
  UIUtil::SetLabel(trophyInfo.label_Desc, GetStringFormat(trophy.desc, trophy.condition));
}

}  // namespace Unit
