#include "modes/versus/result/GradeSequenceUI.h"

#include "app/text/TextUtility.h"
#include "modes/versus/VersusInfo.h"
#include "modes/versus/VersusUtility.h"
#include "ui/controls/EffectHelpers.h"
#include "ui/screens/UIUtil.h"

using namespace Manage::Utility;

namespace {
constexpr StringId kPlace{900414}, kMatchesUntilRanked{913064};
constexpr float kRankCountTime = 1;
}  // namespace

int GradeSequenceUI::Counted(int from, int to, float progress) {
  return TruncToInt(std::lerp<double>(from, to, std::min(progress, 1.f)));
}

void GradeSequenceUI::Play(const VersusInfo& info, std::vector<Step*> sequence) {
  steps = std::move(sequence);
  current = 0;
  currTime = 0;
  for (Step* step : steps) step->Apply(info);
  UIUtil::SetActive(noneResultGroup, info.isNoneResult());
}

void GradeSequenceUI::OnUpdate() {
  currTime += Time::realDelta;
  while (current + 1 < Count(steps) && steps[current]->Execute(currTime)) {
    currTime = 0;
    steps[++current]->Enter();
  }
}

void GradeSequenceUI::ClipStep::Apply(const VersusInfo&) {
  hasEnded = false;
  if (!aniCheck) return;
  aniCheck->RemoveEventAll();
  aniCheck->AddEvent([this] { hasEnded = true; });
}

void GradeSequenceUI::GapRankStepUI::Apply(const VersusInfo& info) {
  ClipStep::Apply(info);
  prevRank = info.prevRank();
  currRank = info.nowRank();
  UIUtil::SetLabel(label_NoneRankDesc,
                   GetStringFormat(kMatchesUntilRanked, info.matchTotalCount() + 1, Versus::Utility::minMatchCount()));
  UIUtil::SetLabel(label_GapRanking, prevRank == currRank ? "" : std::to_string(prevRank - currRank));
  SetActiveUIs(false);
}

void GradeSequenceUI::GapRankStepUI::SetActiveUIs(bool value) const {
  bool isShown = value && isGapActive();
  UIUtil::SetActive(label_GapRanking, isShown);
  UIUtil::SetActive(sprite_ArrowUp, isShown && currRank < prevRank);
  UIUtil::SetActive(sprite_ArrowDown, isShown && currRank > prevRank);
  UIUtil::SetActive(label_NoneRankDesc, currRank < 1);
}

void GradeSequenceUI::RankingStepUI::Apply(const VersusInfo& info) {
  prevRank = info.rateInfo.currRankPrev();
  currRank = info.nowRank();
  bool isNoneRank = currRank <= 0 && currRank == prevRank;
  UIUtil::SetActive(label_Ranking, !isNoneRank);
  UIUtil::SetActive(label_NoneRank, isNoneRank);
  UIUtil::SetActive(uiTooltip, isNoneRank);
  SetRanking(prevRank);
}

bool GradeSequenceUI::RankingStepUI::Execute(float seconds) {
  SetRanking(Counted(prevRank, currRank, seconds / kRankCountTime));
  return prevRank == currRank || seconds >= kRankCountTime;
}

void GradeSequenceUI::RankingStepUI::SetRanking(int rank) const {
  UIUtil::SetLabel(label_Ranking, GetStringFormat(kPlace, GetMoneyText(rank)));
}

void GradeSequenceUI::GradeIconStepUI::Apply(const VersusInfo& info) {
  uiRankGradeIcon.Apply(info.nowGrade(), 0);
  UIUtil::SetActive(goRoot, false);
}

void GradeSequenceUI::GradeIconStepUI::Enter() { UIUtil::SetActive(goRoot, true); }
