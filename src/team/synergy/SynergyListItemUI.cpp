/*
 * Draws one row of the synergy list from the roster's progress and the skill that the synergy
 * grants. Apply also stores the synergy's id, which a tap later passes to `onClickSynergy`.
 */
#include "team/synergy/SynergyListItemUI.h"

#include "app/text/TextUtility.h"
#include "cards/tables/SkillListTBL.h"
#include "engine/scene/FieldList.h"
#include "team/synergy/SynergyUtility.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SynergyListItemUI)

void SynergyListItemUI::Describe(Fields& f) {
  FIELDS(sprite_Mark, sprite_BG, label_Name, label_Desc, label_CurInfo);
  METHOD(OnClickItem);
}

void SynergyListItemUI::Apply(const Synergy::Progress& progress, bool isSelected) {
  constexpr StringId kCountOfMost{925417}, kColoredCountOfMost{925416};
  using namespace CustomColor;
  uID = progress.data->uID;
  // If the skill is not in the table, the name and description are cleared, so a reused row does
  // not keep the old texts.
  const SkillData* skill = SkillListTBL::Find(progress.data->skillUID);
  UIUtil::SetColor(sprite_Mark, progress.usableSynergy ? Color_13 : Color_03);
  UIUtil::SetColor(sprite_BG, isSelected ? Color_20 : Color_10);
  UIUtil::SetLabel(label_Name, skill ? Text(StringId{skill->nameID}) : Text());
  UIUtil::SetLabel(label_Desc, skill ? Text(StringId{skill->skillExplainID}) : Text(),
                   isSelected ? Color_07 : Color_04);
  // Both formats take the players present and then the full number, such as 3 and 5; the selection
  // only decides which format is used.
  UIUtil::SetLabel(label_CurInfo, Manage::Utility::GetStringFormat(isSelected ? kCountOfMost : kColoredCountOfMost,
                                                                   progress.playerCount, progress.data->lstCount()));
}
