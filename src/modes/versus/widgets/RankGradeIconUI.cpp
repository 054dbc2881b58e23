/*
 * Puts a class's emblem, name and place into the widgets of a layout. The overload with points
 * looks up the class and passes it on. The other two first switch the widgets on or off, so null
 * only hides them and leaves their content as it was.
 */
#include "modes/versus/widgets/RankGradeIconUI.h"

#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

void RankGradeIconUI::Apply(const VersusUserGroupPointData* pointData, int rank) const {
  SetActive(pointData != nullptr);
  if (!pointData) return;
  SetEmblem(pointData->classIcon, pointData->classMark_S);
  // The cut itself still counts: with `topCutRank` 100, place 100 is shown and 101 is not. Callers
  // without a place pass 0.
  bool isAtTheTop = pointData->isTopRank && rank >= 1 && rank <= pointData->topCutRank;
  // The empty text removes a number that an earlier call may have left.
  UIUtil::SetLabel(label_TopRank, isAtTheTop ? std::to_string(rank) : "");
  UIUtil::SetLabel(label_Name, pointData->classNameStringID);
}

// Points outside the mode's classes hide the widgets, since the lookup then gives null.
void RankGradeIconUI::Apply(Versus::eModeType mode, int point, int rank) const {
  Apply(VersusUserGroupPointTBL::GetData(mode, point), rank);
}

void RankGradeIconUI::Apply(const TurnVersusActivePointGrade* data) const {
  SetActive(data != nullptr);
  if (data) SetEmblem(data->MainGradeIcon, data->SubGradeIcon);
}

void RankGradeIconUI::SetActive(bool bActive) const {
  for (const auto& sprite : {sprite_Icon, spriet_Mark}) UIUtil::SetActive(sprite, bActive);
  for (const auto& label : {label_TopRank, label_Name}) UIUtil::SetActive(label, bActive);
}

void RankGradeIconUI::SetEmblem(std::string_view icon, std::string_view mark) const {
  AppAtlas::Utility::SetGradeEmblemAtlas(sprite_Icon, icon, IconSize::IconSize_64);
  AppAtlas::Utility::SetGradeEmblemAtlas(spriet_Mark, mark, IconSize::IconSize_64);
}
