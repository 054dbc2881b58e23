/*
 * Works out a fielder's grade at each position he can play and the lessons he needs for the next
 * one, and lists these steps for selection. PositionStep::Of computes them from a card, and the
 * list keeps them beside the selected position. Apply clears the selection, while Refresh
 * recomputes the steps and keeps it. That works because the selection is stored as a position, not
 * as a row number or a pointer into `steps`.
 */
#include "crafting/myplayer/growth/MyPlayerGrowSubStatUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "cards/myplayer/MyPlayerGrowthTables.h"
#include "cards/myplayer/MyPlayerStatTables.h"
#include "cards/tables/PlayerDefinePositionColorTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/WrapContent.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Legend/MyPlayer/GrowPositionStatUI", GrowPositionStatUI)
COMPONENT(MyPlayerGrowSubStatUI)

namespace {

/// The highest fitness that a player can reach for a position.
constexpr int kFullFitness = 100;

PositionStep StepAt(PlayerPosition position, int fitness) {
  fitness = std::min(fitness, kFullFitness);
  PositionStep step{.position = position, .grade = Manage::Utility::GetPositionGrade(fitness)};
  const GradeBand* next = PlayerDefinePositionColorTBL::GetNextData(fitness);
  int lesson = MyPlayerAddPositionTBL::GetBaseAddSkill(ToInt(position));
  // The step keeps its empty nextRank when no band follows, when the next one starts above full
  // fitness or not above the present one, or when a lesson adds nothing. The last test also
  // prevents a division by zero below.
  if (!next || next->min > kFullFitness || next->min <= fitness || lesson < 1) return step;
  step.nextRank = next->grade;
  step.itemId = MyplayerAddItemTBL::GetItemIdForBatter(ToInt(position));
  // Rounds up, since part of a lesson cannot be used. From fitness 62 to a band that starts at 70,
  // with 5 per lesson: (8 + 5 - 1) / 5 = 2 lessons.
  step.itemCount = (next->min - fitness + lesson - 1) / lesson;
  return step;
}

}  // namespace

std::vector<PositionStep> PositionStep::Of(const PlayerBase& card) {
  std::vector<PositionStep> steps;
  // Relies on the values from C to RF being consecutive in PlayerPosition.
  for (int i = ToInt(PlayerPosition::C); i <= ToInt(PlayerPosition::RF); ++i) {
    PlayerPosition position{i};
    // A fitness of 0 means that he does not play there, so the position gets no row.
    if (int fitness = card.GetPositionStat(position)) steps.push_back(StepAt(position, fitness));
  }
  return steps;
}

void GrowPositionStatUI::Describe(Fields& f) {
  FIELDS(label_Position, label_Skill, label_UpgradeSkill, label_NeedItemCount, go_SelectBox, go_UpgradeSkill);
  METHOD(OnClickSelect);
}

void GrowPositionStatUI::Apply(const PositionStep& step, bool isSelected) {
  constexpr int kNone = 940628;
  bool isTop = step.nextRank.empty();
  UIUtil::SetLabel(label_Position, Manage::Utility::GetPositionName(step.position));
  UIUtil::SetLabel(label_Skill, step.grade);
  UIUtil::SetActive(go_UpgradeSkill, !isTop);
  UIUtil::SetLabel(label_UpgradeSkill, step.nextRank);
  UIUtil::SetLabel(label_NeedItemCount, isTop ? Manage::Utility::GetString(kNone) : std::to_string(step.itemCount));
  UIUtil::SetActive(go_SelectBox, isSelected);
}

void MyPlayerGrowSubStatUI::Describe(Fields& f) { FIELDS(uiScrollView, uiWrapContent); }

void MyPlayerGrowSubStatUI::Init() { uiWrapContent->onFill = {this, &MyPlayerGrowSubStatUI::FillRow}; }

void MyPlayerGrowSubStatUI::Apply(const PlayerBase& card) {
  selection = PlayerPosition::None;
  Refresh(card);
  uiScrollView->ResetPosition();
}

void MyPlayerGrowSubStatUI::Refresh(const PlayerBase& card) {
  steps = PositionStep::Of(card);
  uiWrapContent->SetCount(Count(steps));
}

// The pointer leads into `steps`, so it must not be kept across Apply or Refresh. It is also null
// when the selected position is no longer among the steps.
const PositionStep* MyPlayerGrowSubStatUI::selected() const {
  return FindIf(steps, [&](const PositionStep& step) { return step.position == selection; });
}

void MyPlayerGrowSubStatUI::FillRow(Object& row, int, int index) {
  const PositionStep& step = At(steps, index);
  Ref<GrowPositionStatUI> line = row.Get<GrowPositionStatUI>();
  line->Apply(step, step.position == selection);
  line->onClick = {this, [this, position = step.position] {
                     AppSound::PlayUISound(UIEffectSound::MenuSelect);
                     // A second tap on the same row takes the selection back. The position is
                     // captured by value, so the callback does not depend on a step that Refresh
                     // may replace.
                     selection = position == selection ? PlayerPosition::None : position;
                     uiWrapContent->Refill();
                     onClick_Pos();
                   }};
}
