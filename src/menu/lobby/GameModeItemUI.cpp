/*
 * Fills one tile of the game mode menu with the title, grade, progress and timers of its mode.
 * `Init` hides the optional parts, and `Apply` then stores the lobby info and lets `Refresh` pick
 * the setter that shows what its mode needs. The season tile reads the shared `SeasonManager`,
 * whereas the others read the stored `lobbyInfo`. Only the season tile has a countdown, which
 * `UpdateSeason` keeps up to date.
 */
#include "menu/lobby/GameModeItemUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "league/tables/SeasonSettingDifficultTBL.h"
#include "league/tables/VersusUserGroupPointTBL.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonTexts.h"
#include "modes/season/create/SeasonRemoveLimitBoxUI.h"
#include "modes/turnversus/tables/TurnVersusActivePointGradeTBL.h"
#include "social/club/ClubManager.h"
#include "ui/look/AppAtlas.h"
#include "ui/screens/UIUtil.h"

COMPONENT(GameModeItemUI)

using namespace Manage::Utility;

namespace {

constexpr StringId kNewSeason{901038}, kPoints{913107};
constexpr const char* kNoGradeIcon = "N_RANK_LIVE";

// `Init` hides these labels, so setting the text alone would leave it unseen.
void Show(const Ref<Label>& label, const Text& text) { UIUtil::SetActive(UIUtil::SetLabel(label, text), true); }

std::string SeasonProgress(const Season::SeasonLobbyInfo& season) {
  constexpr StringId kSeeTheEnd{911174}, kSeriesGame{901039}, kWinsAndLosses{901023};
  SeasonSeries series = season.series();
  if (series == SeasonSeries::SeasonEnd) return {};
  if (series == SeasonSeries::SeasonResult) return GetString(kSeeTheEnd);
  // Relies on the numeric order of `SeasonSeries`: the values from `PostSeason_C` to
  // `SeriesResult` must all be series. This has to precede the comparison with `SeasonEnd` below,
  // which would claim any of them that lie above it. `btRound` counts from 0, so a value of 2 is
  // shown as game 3.
  if (series >= SeasonSeries::PostSeason_C && series <= SeasonSeries::SeriesResult) {
    return GetStringFormat(kSeriesGame, Season::App::Utility::GetUserSeriesName(series), season.btRound + 1,
                           int{season.btWin}, int{season.btLose});
  }
  if (series > SeasonSeries::SeasonEnd) return GetString(kNewSeason);
  // What is left lies below `SeasonEnd` and outside the series, and shows the plain record of wins
  // and losses.
  return GetStringFormat(kWinsAndLosses, int{season.btWin}, int{season.btLose});
}

}  // namespace

std::string GameModeItemUI::GetStringExpireTime(const ExpireTimer& timer) {
  constexpr StringId kUnderAMinute{970248};
  TimeSpan left = timer.remainTime();
  // `hours` leaves out whole days, so 1 day and 2 hours would otherwise read as 02:00; any time of
  // a day or more is capped instead. Below that, 23 hours and 5 minutes gives 23:05, 40 seconds
  // gives the text for under a minute, and less than a second gives an empty string.
  if (left.totalDays() >= 1) return "24:00";
  if (left.totalMinutes() >= 1) return Format("{0:00}:{1:00}", left.hours(), left.minutes());
  return left.totalSeconds() >= 1 ? GetString(kUnderAMinute) : "";
}

void GameModeItemUI::Describe(Fields& f) {
  FIELDS(label_Title, label_SubTitle, label_SubDesc, label_Grade, label_Desc, sprite_GradeIcon, sprite_GradeIcon_S,
         uiRankGradeIcon, go_SeasonTimeGroup, go_ClubWarEvent, label_SeasonTimeTitle, label_SeasonTimeValue,
         label_SeasonRemoveLimit, label_ClubWarEvent, label_ClubBattle);
  METHOD(OnSeason);
  METHOD(OnTurnVersus);
  METHOD(OnVersusSimul);
  METHOD(OnVersusAction);
  METHOD(OnChallenge);
  METHOD(OnHomerun);
  METHOD(OnClickSeasonReset);
}

void GameModeItemUI::Init() {
  constexpr StringId kNextSeasonIn{911233}, kStartNow{911246}, kOn{911255}, kClubWar{911256};
  for (const auto& label : {label_SubTitle, label_SubDesc, label_Grade}) UIUtil::SetActive(label, false);
  for (const auto& label : label_Desc) UIUtil::SetActive(label, false);
  UIUtil::SetLabel(label_SeasonTimeTitle, kNextSeasonIn);
  UIUtil::SetLabel(label_SeasonRemoveLimit, kStartNow);
  UIUtil::SetLabel(label_ClubWarEvent, kOn);
  UIUtil::SetLabel(label_ClubBattle, kClubWar);
  UIUtil::SetActive(go_SeasonTimeGroup, false);
  UIUtil::SetActive(go_ClubWarEvent, false);
}

void GameModeItemUI::Apply(BTN type, const Ptr<Net::GameModeLobbyInfo>& info) {
  btnType = type;
  lobbyInfo = info;
  Refresh(type);
}

void GameModeItemUI::Refresh(BTN type) {
  // Until `Apply` has supplied the info nothing is drawn, not even the season tile, which takes
  // its data from elsewhere.
  if (!lobbyInfo) return;
  switch (type) {
    case BTN::Season:
      return SetSeasonMode();
    case BTN::TurnVersus:
      return SetTurnVersusMode(lobbyInfo->turnVersusInfo);
    case BTN::VersusSimul:
      return SetVersusSimul(lobbyInfo->versusInfo);
    case BTN::VersusAction:
      return SetVersusAction(lobbyInfo->versusInfo);
    case BTN::Challenge:
      return SetChallenge(lobbyInfo->challengeInfo);
    // A mode without a case keeps the look that `Init` left.
    default:
      return;
  }
}

void GameModeItemUI::SetSeasonMode() {
  constexpr StringId kSeason{901007};
  const Season::SeasonLobbyInfo& season = SeasonManager::Inst().lobbyInfo;
  SetTitle(kSeason);
  SetSeasonGrade(season);
  SetDescInfo(0, SeasonProgress(season));
  SetSeasonResetTime(season.remainTime, season.isWaitingForNewSeason());
}

void GameModeItemUI::SetSeasonGrade(const Season::SeasonLobbyInfo& season) {
  constexpr int kNoSeasonYet = 0;
  // Once the season is over, its level no longer counts, even if `btLevel` still holds one.
  bool isOver = season.series() == SeasonSeries::SeasonEnd, hasLevel = !isOver && season.btLevel != kNoSeasonYet;
  const SeasonSettingDifficult* level = hasLevel ? SeasonSettingDifficultTBL::GetData(season.btLevel) : nullptr;
  UIUtil::SetLabel(label_Grade, level ? StringId{level->nameStringID} : kNewSeason);
  // A finished season shows the new-season text, and a running one its level's name. If there is
  // no season yet, the text is set but the label is not activated.
  if (level || isOver) UIUtil::SetActive(label_Grade, true);
  SetGradeIcon(level ? level->difficultIconName : kNoGradeIcon);
  SetGradeIcon_S("-");
}

void GameModeItemUI::SetSeasonResetTime(int remainTime, bool isActive) {
  UIUtil::SetActive(go_SeasonTimeGroup, isActive);
  // The timer must be set before `UpdateSeason` reads it, or the tile would go by the previous
  // time.
  seasonResetTimer.Active(isActive ? remainTime : 0);
  UpdateSeason();
}

void GameModeItemUI::UpdateSeason() {
  // Tiles of other modes share this class but do not set the timer. Without this test, one of them
  // could take its timer for expired and clear the remaining time in the shared `SeasonManager`.
  if (btnType != BTN::Season) return;
  if (seasonResetTimer.isExpire()) {
    UIUtil::SetActive(go_SeasonTimeGroup, false);
    // Passes the expiry on to the shared lobby info, because `SetSeasonMode` takes its time from
    // there at the next refresh.
    SeasonManager::Inst().lobbyInfo.RefreshRemainTime(0);
  } else {
    UIUtil::SetLabel(label_SeasonTimeValue, GetStringExpireTime(seasonResetTimer));
  }
}

void GameModeItemUI::SetTurnVersusMode(const Net::TurnVersusLobbyInfo& turns) {
  constexpr StringId kTurnVersus{901005};
  const TurnVersusActivePointGrade* grade = TurnVersusActivePointGradeTBL::GetDataByPoint(turns.nActivePoint);
  SetTitle(kTurnVersus);
  // Points without a matching grade clear the icon names and leave the grade label alone, but the
  // points themselves are still shown.
  SetGradeIcon(grade ? grade->MainGradeIcon : "");
  SetGradeIcon_S(grade ? grade->SubGradeIcon : "");
  if (grade) Show(label_Grade, grade->GradeName);
  SetDescInfo(0, GetStringFormat(kPoints, GetMoneyText(turns.nActivePoint)));
}

void GameModeItemUI::SetVersusSimul(const Net::VersusLobbyInfo& versus) {
  constexpr StringId kSimulation{913043};
  SetVersus(Versus::eModeType::Simulation, kSimulation, versus.nSimulRankPoint, versus.simulRanking,
            versus.isSimulPlaying());
}

void GameModeItemUI::SetVersusAction(const Net::VersusLobbyInfo& versus) {
  constexpr StringId kAction{913042};
  SetVersus(Versus::eModeType::Action, kAction, versus.nActionRankPoint, versus.actionRanking,
            versus.isActionPlaying());
  const Club::ClubWar& war = ClubManager::Inst().clubWarInfo;
  // Only the action tile carries the club war sign; the simulation tile never touches it.
  UIUtil::SetActive(go_ClubWarEvent, war.isOpenedClubWar() && war.isEnteredClubWar());
}

void GameModeItemUI::SetVersus(Versus::eModeType mode, StringId subTitle, int points, int ranking, bool isPlaying) {
  constexpr StringId kVersus{901006}, kMatchInProgress{913044}, kUnranked{901067}, kRank{913050};
  SetTitle(kVersus);
  // The grade depends on both mode and points. Without a row, the tile gets only its title and
  // points, and no ranking.
  if (const VersusUserGroupPointData* grade = VersusUserGroupPointTBL::GetData(mode, points)) {
    uiRankGradeIcon.Apply(grade, 0);
    Show(label_SubTitle, subTitle);
    // `Show` would not do here, since the label has to vanish again once the match is over.
    UIUtil::SetActive(UIUtil::SetLabel(label_SubDesc, isPlaying ? Text(kMatchInProgress) : Text()), isPlaying);
    // Rankings start at 1, so 0 and below read as unranked.
    SetDescInfo(0, ranking < 1 ? GetString(kUnranked) : GetStringFormat(kRank, ranking));
  }
  SetDescInfo(1, GetStringFormat(kPoints, GetMoneyText(points)));
}

void GameModeItemUI::SetChallenge(const Net::ChallengeLobbyInfo& challenge) {
  constexpr StringId kChallenge{901076}, kToPlay{901077}, kRewards{901078};
  SetTitle(kChallenge);
  // The slots work in pairs: 0 and 2 hold captions, 1 and 3 the counts that belong to them.
  SetDescInfo(0, kToPlay);
  SetDescInfo(1, std::to_string(challenge.playableCount));
  SetDescInfo(2, kRewards);
  SetDescInfo(3, std::to_string(challenge.clearableCount));
}

void GameModeItemUI::SetTitle(const Text& title) { UIUtil::SetLabel(label_Title, title); }

void GameModeItemUI::SetGradeIcon(std::string_view name) {
  AppAtlas::Utility::SetGradeEmblemAtlas(sprite_GradeIcon, name, IconSize::IconSize_64);
}

void GameModeItemUI::SetGradeIcon_S(std::string_view name) {
  UIUtil::SetActive(UIUtil::SetSprite(sprite_GradeIcon_S, name), true);
}

void GameModeItemUI::SetDescInfo(int index, const Text& desc) {
  // A slot for which the tile has no label is skipped, so a setter may fill more slots than a
  // layout offers.
  if (HasIndex(label_Desc, index)) Show(label_Desc[index], desc);
}

// Only reports the choice; opening the mode is up to whoever set `onClickAction`.
void GameModeItemUI::Choose(BTN btn) {
  AppSound::PlayUISound(UIEffectSound::Ok);
  onClickAction(btn);
}

// Bypasses `Choose`: the box opens from here, and `onClickAction` hears nothing of the tap.
void GameModeItemUI::OnClickSeasonReset() { SeasonRemoveLimitBoxUI::Open(); }
