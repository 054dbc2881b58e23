/*
 * Draws one match as a lobby row, either as an open match or as a finished one. Apply keeps its
 * own copy of the match and the callbacks, fills the shared parts, then shows one of two groups
 * according to bPlay. The copy serves later too: a click hands it to the callback, and OnUpdate
 * watches its timer to unlock the push button.
 */
#include "modes/turnversus/lobby/TurnVersusMatchItemUI.h"

#include "app/frame/Config.h"
#include "app/sound/AppSound.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Button.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamListTBL.h"
#include "modes/results/MatchResultBoardUI.h"
#include "modes/turnversus/TurnVersusUtility.h"
#include "modes/turnversus/tables/TurnVersusDefineTBL.h"
#include "ui/controls/ToolTip.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("TurnVersus/Item/MatchRow", TurnVersusMatchItemUI)

void TurnVersusMatchItemUI::Describe(Fields& f) {
  FIELDS(texture_TeamEmblem, sprite_Nation, sprite_AwayTeam, sprite_HomeTeam, sprite_TopInning, sprite_BotInning,
         sprite_ResultImage, label_TeamName, label_AwayScore, label_HomeScore, label_MatchInning, Label_MatchState,
         tooltip_MatchState, go_MatchGroup, go_HistoryGroup, button_Play, button_Push);
  METHOD(OnClick_Play);
  METHOD(OnClick_Info);
  METHOD(OnClick_Push);
}

void TurnVersusMatchItemUI::Apply(const TurnVersus::MatchInfo& match, bool bPlay, Actions newActions) {
  // Stored first, because the steps below read the match from this field.
  info = match;
  actions = std::move(newActions);
  SetTeamInfo();
  SetScore();
  SetMatchGroup(bPlay);
  SetHistoryGroup(!bPlay);
}

void TurnVersusMatchItemUI::OnUpdate() {
  // Checks the timer only while the button is locked. SetItemButton then clears awaitsPush, so the
  // redraw happens once and not on each update.
  if (awaitsPush && isPushActivate()) SetItemButton();
}

void TurnVersusMatchItemUI::SetTeamInfo() {
  using namespace Manage::Utility;
  UIUtil::SetActive(sprite_Nation, Config::isQSL());
  if (Config::isQSL()) SetNationIcon(sprite_Nation, info.countryCode, true);
  const TeamListData* club = GetTeamListData(GetTeamIDFromTeamNO(info.otherTeamID));
  // A team number without a table entry gives no club, and the emblem is then set to none.
  UIUtil::SetTexture(texture_TeamEmblem, club ? GetTeamEmblemTexture(club->teamLogo_Temp03) : nullptr);
  UIUtil::SetLabel(label_TeamName, AsTyped(info.otherTeamName));
}

void TurnVersusMatchItemUI::SetScore() {
  UIUtil::SetLabel(label_AwayScore, std::to_string(info.awayTeamScore));
  UIUtil::SetLabel(label_HomeScore, std::to_string(info.homeTeamScore));
  UIUtil::SetActive(sprite_AwayTeam, !info.isMyHome);
  UIUtil::SetActive(sprite_HomeTeam, info.isMyHome);
}

void TurnVersusMatchItemUI::SetMatchGroup(bool isActive) {
  // Must come before SetMatchState, which reads the group's active flag to decide whether there is
  // a state to show.
  go_MatchGroup->SetActive(isActive);
  SetInningInfo();
  SetMatchState();
  SetItemButton();
}

void TurnVersusMatchItemUI::SetHistoryGroup(bool isActive) {
  go_HistoryGroup->SetActive(isActive);
  // Chosen for an open match as well, but its group is hidden then.
  UIUtil::SetSprite(sprite_ResultImage,
                    MatchResultBoardUI::GameResultUI::GetResultSprite(info.myScore(), info.otherScore()));
}

void TurnVersusMatchItemUI::SetInningInfo() {
  bool isTop = info.inningType == Match::InningType::Top;
  UIUtil::SetLabel(label_MatchInning, std::to_string(info.inning));
  UIUtil::SetColor(sprite_TopInning, isTop ? CustomColor::Color_07 : CustomColor::Color_09);
  UIUtil::SetColor(sprite_BotInning, isTop ? CustomColor::Color_09 : CustomColor::Color_07);
}

void TurnVersusMatchItemUI::SetMatchState() {
  using namespace TurnVersus::Utility;
  // A finished match has its match group off, so it gets no texts and the tooltip is hidden.
  auto texts = go_MatchGroup->activeSelf() ? GetStringByMatchState(GetMatchState(info)) : std::nullopt;
  UIUtil::SetActive(tooltip_MatchState, texts.has_value());
  if (!texts) return;
  UIUtil::SetLabel(Label_MatchState, texts->stateTitle);
  tooltip_MatchState->Load();
  tooltip_MatchState->SetString(texts->stateDesc);
}

void TurnVersusMatchItemUI::SetItemButton() {
  constexpr StringId kPush{915087}, kOthersTurn{915004};
  awaitsPush = !isPushActivate();
  UIUtil::SetActive(button_Play, info.isMyTurn);
  UIUtil::SetActive(button_Push, !info.isMyTurn);
  // Three cases: still waiting gives a disabled button with the other's-turn text, ready gives an
  // enabled push button, and already pushed gives a disabled one with the push text.
  UIUtil::SetButtonEnable(button_Push, !awaitsPush && !info.isPushed(), awaitsPush ? kOthersTurn : kPush);
}

bool TurnVersusMatchItemUI::isPushActivate() const {
  // The limit itself counts as ready: with a limit of 600, a timer at 601 still waits and one at
  // 600 does not.
  return info.pushTimer.totalSeconds() <= TurnVersusDefineTBL::GetData(TurnVersusDefineTBL::Type::Push_Activation_Time);
}

void TurnVersusMatchItemUI::Raise(const Action& action) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  action(info);
}
