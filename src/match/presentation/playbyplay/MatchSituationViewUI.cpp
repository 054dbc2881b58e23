#include "match/presentation/playbyplay/MatchSituationViewUI.h"

#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Tween.h"
#include "engine/ui/WrapContent.h"
#include "league/TeamUtility.h"
#include "match/core/GameManager.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"

TEMPLATE("Match/MatchSituationViewUI", MatchSituationViewUI)

void MatchSituationViewUI::Describe(Fields& f) {
  FIELDS(sv, wrapContent, goNoticeScrollTop, goNoticeScrollBottom);
  METHOD(OnClickButton);
  f("InactiveNoticeScroll", this, [this] { SetActiveNoticeScroll(false); });
}

void MatchSituationViewUI::Apply(const Match::GameSituation& situation, const std::string& awayTeam,
                                 const std::string& homeTeam, bool isInGame) {
  using enum Match::InningType;
  using Play = MatchSituationViewItemUI::Play;
  lstViewInfo.clear();
  auto add = [&](int inning, Match::InningType type, Match::GameSituation::Entries plays) {
    lstViewInfo.push_back({inning, type, type == Top ? awayTeam : homeTeam, std::move(plays)});
  };
  int maxInning = situation.count() > 0 ? situation.lstInfo.back().inning : 0;
  for (int inning = 1; inning <= maxInning; ++inning) {
    for (Match::InningType type : {Top, Bottom}) {
      if (auto plays = situation.GetListToInning(inning, type); !plays.empty()) add(inning, type, std::move(plays));
    }
  }
  if (isInGame && !lstViewInfo.empty()) {
    lstViewInfo.back().progress = Play::Ongoing;
    lstViewInfo.back().type == Top ? add(maxInning, Bottom, {}) : add(maxInning + 1, Top, {});
    lstViewInfo.back().progress = Play::Yet;
  }

  wrapContent->onFill = {this, [this](Object& column, int, int index) {
                           column.Get<MatchSituationViewItemUI>()->Apply(At(lstViewInfo, index));
                         }};
  wrapContent->SetCount(Count(lstViewInfo));
  if (!isInGame) sv->ResetPosition();
}

void MatchSituationViewUI::ApplyInGame() {
  const Match::GameManager& match = *Match::Instance::gameMgr;
  auto nameOf = [](const Match::Team& team) {
    using namespace UnitEnum;
    return Manage::Utility::GetTeamNameFromID(team.teamInfo->teamID,
                                              Config::isQSL() ? Language::English : Language::Korean, Length::Full);
  };
  Apply(match.gameSituation, nameOf(*match.awayTeam), nameOf(*match.homeTeam), true);
}

void MatchSituationViewUI::OpenInGame() {
  SetActive(true);
  SetActiveNoticeScroll(true);
  ApplyInGame();
}

bool MatchSituationViewUI::ShutsInGame() {
  bool isOnTop = object().activeInHierarchy() && !Match::Instance::gameMgr->isGameStop();
  if (isOnTop) SetActive(false);
  return isOnTop;
}

void MatchSituationViewUI::SetActiveNoticeScroll(bool isActive) {
  if (!isActive) return goNoticeScrollTop->SetActive(false);
  for (const Ref<Object>& hint : {goNoticeScrollTop, goNoticeScrollBottom}) {
    hint->SetActive(true);
    hint->Get<TweenAlpha>()->Restart();
  }
}

void MatchSituationViewUI::OnClickButton() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickButton();
}
