#include "modes/versus/widgets/RankGradeIconUI.h"

#include "modes/versus/tables/VersusUserGroupPointTBL.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

void RankGradeIconUI::Apply(const VersusUserGroupPointData* pointData, int rank) const {
  SetActive(pointData != nullptr);
  if (!pointData) return;
  AppAtlas::Utility::SetGradeEmblemAtlas(sprite_Icon, pointData->classIcon, IconSize::IconSize_64);
  AppAtlas::Utility::SetGradeEmblemAtlas(spriet_Mark, pointData->classMark_S, IconSize::IconSize_64);
  bool isAtTheTop = pointData->isTopRank && rank >= 1 && rank <= pointData->topCutRank;
  UIUtil::SetLabel(label_TopRank, isAtTheTop ? Text(StringId{rank}) : Text());
  UIUtil::SetLabel(label_Name, pointData->classNameStringID);
}

void RankGradeIconUI::SetActive(bool bActive) const {
  for (const auto& sprite : {sprite_Icon, spriet_Mark}) UIUtil::SetActive(sprite, bActive);
  for (const auto& label : {label_TopRank, label_Name}) UIUtil::SetActive(label, bActive);
}
