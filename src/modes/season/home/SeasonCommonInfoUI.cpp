/*
 * Keeps the permanent part of the season's home screen up to date and handles its roster and
 * lineup buttons. `Apply` stores the screen's callbacks and then calls `Refresh`, which can also
 * be called alone when only the data has changed. The handlers check whether a change is allowed
 * now, and then pass the request on, through `actions` or to the lobby's question. The lineup box
 * gets the same callbacks, so its requests end up in the same place.
 */
#include "modes/season/home/SeasonCommonInfoUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "league/TeamUtility.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/awards/screens/SeasonMainAwardRankUI.h"
#include "modes/season/home/SeasonLineupViewBoxUI.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "team/lineupview/RosterSelectBoxUI.h"
#include "team/roster/LobbyQuestions.h"
#include "ui/boxes/MessageUI.h"
#include "ui/screens/UIUtil.h"

COMPONENT(SeasonCommonInfoUI)

using namespace Manage::Utility;

/// If a game is unfinished, tells the user that the team can't be changed now, and returns true.
static bool RefusesInMidGame() {
  constexpr StringId kFinishGameFirst{911152};
  // The test has a side effect, the message, so callers should ask it last, when the user really
  // wants a change.
  bool isPlaying = SeasonManager::Inst().seasonInfo.isMatchPlaying();
  if (isPlaying) MessageUI::Active(kFinishGameFirst);
  return isPlaying;
}

void SeasonCommonInfoUI::Describe(Fields& f) {
  FIELDS(label_LeagueInfo, label_SeasonName, label_ActionPointValue, texture_LeagueEmblem, go_UserTeamInfo,
         button_Roster, uiRosterSelectBox, uiMainAwardRank);
  METHOD(OnClick_RosterBoxOpen);
  METHOD(OnClick_ChangeLineup);
  METHOD(OnLineupView);
}

void SeasonCommonInfoUI::Init() {
  // The box reports the chosen roster here instead of changing anything itself.
  uiRosterSelectBox->onSelectRoster = {this, &SeasonCommonInfoUI::OnClick_SelectRoster};
}

void SeasonCommonInfoUI::Apply(SeasonMainScene::Mode mode, const SeasonHomeActions& homeActions) {
  // The handlers below use these callbacks, so `Apply` has to run before the user can press a
  // button.
  actions = homeActions;
  go_UserTeamInfo->SetActive(mode == SeasonMainScene::Mode::MatchTime);
  // A box left open from an earlier visit would still offer its old selection.
  uiRosterSelectBox->OnClose();
  Refresh();
}

void SeasonCommonInfoUI::Refresh() {
  const SeasonManager& season = SeasonManager::Inst();
  SetLeagueInfo();
  uiMainAwardRank->Apply();
  UIUtil::SetLabel(label_ActionPointValue, GetMoneyText(season.seasonInfo.actionPoint));
  UIUtil::SetButton(button_Roster, true, RosterSelectListItem::GetRosterName(season.settings.playRoster()));
}

void SeasonCommonInfoUI::SetLeagueInfo() {
  const SeasonManager& season = SeasonManager::Inst();
  int league = season.userTeamLeague();
  UIUtil::SetTexture(texture_LeagueEmblem, Season::Captions::LeagueEmblem(league));
  UIUtil::SetLabel(label_LeagueInfo, Format("{0}  [00BAFF]{1}", Season::Captions::LeagueName(league),
                                            GetDivisionString(season.userTeam()->division())));
  // All of the pennant race goes by one name here, whatever `seriesType` says at the moment; other
  // stages are named by their own type.
  SeasonSeries stage = season.isPennantRace() ? SeasonSeries::PennantRace : season.seriesType();
  UIUtil::SetLabel(label_SeasonName, Season::App::Utility::GetSeasonSeriesName(stage));
}

void SeasonCommonInfoUI::OnClick_RosterBoxOpen() {
  AppSound::PlayUISound(UIEffectSound::MenuSelect);
  // The box is filled with the current roster before it is shown.
  uiRosterSelectBox->Apply(SeasonManager::Inst().settings.playRoster());
  uiRosterSelectBox->SetActive(true);
}

void SeasonCommonInfoUI::OnClick_SelectRoster(int roster) {
  uiRosterSelectBox->OnClose();
  // Choosing the roster already in use just closes the box: the comparison comes first, so no
  // message about an unfinished game appears for a choice that changes nothing.
  if (roster != SeasonManager::Inst().settings.playRoster() && !RefusesInMidGame()) actions.onRosterChange(roster);
}

void SeasonCommonInfoUI::OnClick_ChangeLineup() { ChangeLineupOf(SeasonManager::Inst().settings.playRoster()); }

// Takes the roster as an argument because the lineup box calls it too, with the roster it is
// showing.
void SeasonCommonInfoUI::ChangeLineupOf(int roster) {
  if (!RefusesInMidGame()) Lobby::AskToChangeLineup(roster);
}

void SeasonCommonInfoUI::OnLineupView() {
  constexpr StringId kDerbyFirst{911733}, kAllStarsFirst{911809};
  AppSound::PlayUISound(UIEffectSound::Ok);
  SeasonManager& season = SeasonManager::Inst();
  // The special games come before the test for an unfinished one, so that during them the user
  // reads the message that names what to finish.
  if (season.isPlayHRDerby()) return MessageUI::Active(kDerbyFirst);
  if (season.isPlayAllStar()) return MessageUI::Active(kAllStarsFirst);
  if (RefusesInMidGame()) return;
  Ref<SeasonLineupViewBoxUI> box = SeasonLineupViewBoxUI::Open(season.settings.playRoster());
  // The callbacks can only be attached once the box exists. If it didn't open, there is nothing to
  // connect.
  if (!box) return;
  box->onChangeLineup = {this, &SeasonCommonInfoUI::ChangeLineupOf};
  // Recovery is passed straight through: the box picks the cards and the item, and the owner of
  // `actions` carries it out.
  box->onRecoveryCondition = actions.onRecoveryCondition;
  box->onRecoveryStamina = actions.onRecoveryStamina;
}
