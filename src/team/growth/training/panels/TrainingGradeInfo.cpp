/*
 * Fills one row with a grade's icon, name and gains. The two Apply overloads differ in where the
 * gains come from, the table or the card, and both lead to Show, which does the drawing.
 */
#include "team/growth/training/panels/TrainingGradeInfo.h"

#include "cards/PlayerBase.h"
#include "engine/scene/FieldList.h"
#include "team/growth/training/tables/ManageTrainingResultTBL.h"
#include "ui/screens/UIUtil.h"

COMPONENT(TrainingGradeInfo)

void TrainingGradeInfo::Describe(Fields& f) { FIELDS(texture_Icon, label_Grade, label_Stats); }

void TrainingGradeInfo::Apply(bool isPitcher, TrainingPhase phase, TrainingGrade grade) {
  const TrainingResultData* data = ManageTrainingResultTBL::Find(isPitcher, phase, grade);
  data ? Show(isPitcher, phase, grade, data->stats) : SetActive(false);
}

void TrainingGradeInfo::Apply(const PlayerBase& player, TrainingPhase phase) {
  TrainingGrade grade = player.training.GetGrade(phase);
  // Below phase 9 the gains are fixed, so the table has them. Without a grade there are no gains
  // of the card's own to read.
  if (phase < kFirstRandomPhase || grade == TrainingGrade::None) return Apply(player.isPitcher(), phase, grade);
  Show(player.isPitcher(), phase, grade, player.training.dic.at(phase).addStats);
}

void TrainingGradeInfo::Show(bool isPitcher, TrainingPhase phase, TrainingGrade grade, std::span<const int> gains) {
  using namespace TeamManage::Upgrade::Utility;
  SetActive(true);
  Color color = GetColor_TrainingGrade(grade, false);
  UIUtil::SetColor(UIUtil::SetTexture(texture_Icon, GetTexture_TrainingIcon(isPitcher, phase)), color);
  UIUtil::SetColor(UIUtil::SetLabel(label_Grade, GetTrainingGradeName(grade)), color);

  for (const Ref<Label>& line : label_Stats) UIUtil::SetActive(line, false);
  // The line advances only for a stat that rises: gains of 0, 3, 0, 2 fill the first two lines
  // with the second and fourth stats. Gains beyond the last line are left out.
  for (int stat = 0, line = 0; stat < Count(gains) && line < Count(label_Stats); ++stat) {
    if (gains[stat] == 0) continue;
    std::string text = Format("{0} +{1}", GetStatName(TrainingStat{stat}), gains[stat]);
    UIUtil::SetActive(UIUtil::SetLabel(label_Stats[line++], text), true);
  }
}
