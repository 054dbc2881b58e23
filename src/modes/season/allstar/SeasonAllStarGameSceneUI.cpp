/*
 * Fills the page before the all-star game from the two sides that `asFactory` holds. `Apply` opens
 * it on the user's side and hands `ApplyTeam` to the crest selector, so each turn of the selector
 * reloads the titles and the roster. `selTeamID` remembers the side in view, and the lineup button
 * previews that side.
 */
#include "modes/season/allstar/SeasonAllStarGameSceneUI.h"

#include "app/sound/AppSound.h"
#include "app/text/TextUtility.h"
#include "engine/scene/FieldList.h"
#include "match/core/DataManager.h"
#include "match/core/TeamManager.h"
#include "modes/results/MatchTopTitleUI.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/allstar/AllStarFactory.h"
#include "modes/season/allstar/SeasonAllStarTeamRosterUI.h"
#include "modes/season/allstar/SeasonAllStarTeamSelectUI.h"
#include "modes/season/tables/SeasonAllStarDefineTBL.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "team/lineupview/PreviewBoxUI.h"
#include "ui/controls/ImageFxUI.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonAllStarGameSceneUI", SeasonAllStarGameSceneUI)

using namespace Manage::Utility;

void SeasonAllStarGameSceneUI::Describe(Fields& f) {
  FIELDS(uiTitle, uiRoster, uiSelect, label_Desc);
  METHOD(OnViewLineup);
  // Both wrappers read their callback at the moment of the press, so the scene may assign
  // `onStartGame` and `onBack` after this has run.
  f("OnStartGame", this, [this] { onStartGame(); });
  f("OnBack", this, [this] { onBack(); });
}

void SeasonAllStarGameSceneUI::Apply(const SeasonManager& sMgr) {
  constexpr StringId kNoStars{911815}, kYourStars{911814};
  using namespace SeasonAllStarDefine;
  constexpr float kIntroSeconds = 2.3f;
  // The sides must have been picked before the page opens, since the user's team is dereferenced
  // at once.
  const Season::AllStarTeam& ours = *sMgr.events.asFactory->userTeam();
  ApplyTeam(ours.teamID);
  // Counts the user's own cards among the stars. A card with ids 57 and 1200 counts; one with 57
  // in both, or with unique id 0, does not.
  int own =
      std::ranges::count_if(ours.players, [](const auto& it) { return it.uniqueID > 0 && it.uniqueID != it.playerID; });
  UIUtil::SetLabel(label_Desc, own == 0 ? GetString(kNoStars) : GetStringFormat(kYourStars, own));
  uiSelect->onChangeTeam = {this, &SeasonAllStarGameSceneUI::ApplyTeam};
  uiSelect->Apply(ours.teamID, ours.teamID == aTeamID() ? bTeamID() : aTeamID());
  ImageFxUI::Active("EffectUI/AllStarIntro", kIntroSeconds);
}

void SeasonAllStarGameSceneUI::ApplyTeam(int teamID) {
  constexpr StringId kAllStarGame{911810}, kSunriseStars{911811}, kSunsetStars{911812}, kLevel{911813};
  const SeasonManager& season = SeasonManager::Inst();
  selTeamID = teamID;
  std::string level = Season::Captions::LevelName(season.seasonLevel());
  uiTitle->ApplyMainTitle(GetString(kAllStarGame), {});
  uiTitle->ApplySubTitle(GetString(teamID == SeasonAllStarDefine::aTeamID() ? kSunriseStars : kSunsetStars),
                         GetStringFormat(kLevel, level.empty() ? "-" : level));
  // `teamID` must be one of the two picked sides, because the result of the search is
  // dereferenced.
  uiRoster->Apply(*season.events.asFactory->FindTeam(teamID), *season.matchDataMgr->teamMgr);
}

void SeasonAllStarGameSceneUI::OnViewLineup() {
  // The preview shows the match's version of the team; if the match has none, the press does
  // nothing and makes no sound.
  Ptr<Match::TeamInfo> team = SeasonManager::Inst().matchDataMgr->teamMgr->GetTeam(selTeamID);
  if (!team) return;
  AppSound::PlayUISound(UIEffectSound::Ok);
  PreviewBoxUI::Open(*team);
}
