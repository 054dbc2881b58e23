#include "modes/season/home/SeasonMainInfoUI.h"

#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/awards/screens/SeasonAwardBoxUI.h"
#include "modes/season/home/SeasonProgressInfoUI.h"
#include "modes/season/home/SeasonStateInfoUI.h"
#include "modes/season/progress/SeasonInitUI.h"
#include "modes/season/widgets/SeasonEventNoticeUI.h"
#include "ui/boxes/MessageUI.h"

TEMPLATE("Season/SeasonMainInfoUI", SeasonMainInfoUI)

void SeasonMainInfoUI::Describe(Fields& f) {
  FIELDS(uiProgressInfo, uiStateInfo, uiEvent);
  METHOD(OnMatchStart);
  METHOD(OnSeasonProgressInfo);
  METHOD(OnSeasonActionPoint);
  METHOD(OnSeasonInit);
  METHOD(OnSeasonAwardBox);
}

void SeasonMainInfoUI::Init() {
  uiProgressInfo->Init();
  uiStateInfo->Init();
  uiEvent->Apply();
}

void SeasonMainInfoUI::Apply(SeasonMainScene::Mode mode, const SeasonHomeActions& homeActions) {
  actions = homeActions;
  uiProgressInfo->Apply(mode, actions);
  uiStateInfo->Apply(mode);
}

void SeasonMainInfoUI::Refresh() {
  uiProgressInfo->Refresh();
  uiStateInfo->Refresh();
}

void SeasonMainInfoUI::OnMatchStart() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  actions.onMatchStart();
}

void SeasonMainInfoUI::OnSeasonProgressInfo() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  actions.onSeasonProgressInfo();
}

void SeasonMainInfoUI::OnSeasonActionPoint() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  actions.onSeasonActionPoint();
}

void SeasonMainInfoUI::OnSeasonInit() {
  AppSound::PlayUISound(UIEffectSound::Ok);
  if (auto box = SeasonInitUI::Open(SeasonManager::Inst().seasonInfo)) box->onSeasonInit = actions.onSeasonExit;
}

void SeasonMainInfoUI::OnSeasonAwardBox() {
  constexpr StringId kFinishGameFirst{911152}, kRacesBegin{911231};
  AppSound::PlayUISound(UIEffectSound::Ok);
  SeasonManager& season = SeasonManager::Inst();
  if (season.seasonInfo.isMatchPlaying()) return MessageUI::Active(kFinishGameFirst);
  if (season.userTeam()->rankInfo->gameCount() < 1) return MessageUI::Active(kRacesBegin);
  SeasonAwardBoxUI::Open();
}
