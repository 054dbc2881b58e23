/*
 * Shows one season game as two sides with a score between them. Apply first reduces the match to a
 * Type, and that value then decides for each side whether a pitcher or a text appears and which
 * background colour it gets. The widgets come in pairs indexed by side.
 */
#include "modes/teams/MatchTeamBoxItemUI.h"

#include "cards/PlayerFactory.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "league/TeamUtility.h"
#include "league/tables/TeamGroupTBL.h"
#include "modes/season/schedule/MatchInfo.h"
#include "ui/look/CustomColor.h"
#include "ui/look/ResultColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/SeasonProgressBoxUI/MatchTeamBoxItemUI", MatchTeamBoxItemUI)

namespace {

using Type = MatchTeamBoxItemUI::Type;

// Indexes into the widget pairs, so the layout must list the away side first.
constexpr int kAway = 0, kHome = 1;

Type ResultOf(const Season::MatchInfo& match) {
  // Tested before the scores, since an unplayed 0:0 would otherwise pass for a draw.
  if (!match.isMatchEnd) return Type::beforePlay;
  if (match.awayTeamScore == match.homeTeamScore) return Type::draw;
  return match.awayTeamScore > match.homeTeamScore ? Type::awaywin : Type::homewin;
}

bool HasWinner(Type type) { return type == Type::awaywin || type == Type::homewin; }

// Builds a new card for the pitcher stored with the match. The flag for that side tells which
// factory function the uid belongs to. Null if no card can be built.
Ptr<PlayerBase> PitcherOfRecord(const Season::MatchInfo& match, bool isHome) {
  int uid = isHome ? match.homePitcherUID : match.awayPitcherUID;
  if (isHome ? match.homeIsMyPlayer : match.awayIsMyPlayer) {
    Ptr<MyPlayerBase> created = PlayerFactory::BuildNewCard_MyPlayer(uid);
    // A MyPlayer card takes its name from the match; other cards take their awakening state from
    // it instead.
    if (created) created->SetPlayerName(isHome ? match.homePitcherName : match.awayPitcherName);
    return created ? created->playerBase : nullptr;
  }
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(uid);
  if (card) card->Set_Awakening(isHome ? match.homeIsAwakening : match.awayIsAwakening);
  return card;
}

Text ShortName(int teamID) {
  const TeamGroupData* club = TeamGroupTBL::GetData(Manage::Utility::GetTeamNoFromTeamID(teamID));
  return club ? Text(StringId{club->teamNameShortNo}) : Text();
}

}  // namespace

void MatchTeamBoxItemUI::Describe(Fields& f) {
  FIELDS(label_score, sprite_logo, sprite_color, uiPlayerBase, label_TeamName);
}

void MatchTeamBoxItemUI::Apply(const Season::MatchInfo& match) {
  Type type = ResultOf(match);
  for (int side : {kAway, kHome}) {
    SetPitcherInfo(match, side, type);
    SetMatchResultBGColor(side, type);
  }
  // The away score stands on the left, matching the side indexes.
  UIUtil::SetLabel(label_score,
                   match.isMatchEnd ? Format("{0}   :   {1}", match.awayTeamScore, match.homeTeamScore) : "VS");
}

void MatchTeamBoxItemUI::SetPitcherInfo(const Season::MatchInfo& match, int index, Type type) {
  int teamID = index == kHome ? match.homeTeamID : match.awayTeamID;
  Unit::TeamMarks::SetSymbol(sprite_logo[index], teamID, UnitEnum::TeamSymbol::Symbol_64, false);
  // Only a decided game has pitchers to show; before play and after a draw this stays null.
  Ptr<PlayerBase> pitcher = HasWinner(type) ? PitcherOfRecord(match, index == kHome) : nullptr;
  // Exactly one of card and label is active, so a card that could not be built leaves the label in
  // its place.
  UIUtil::SetActive(uiPlayerBase[index], pitcher != nullptr);
  UIUtil::SetActive(label_TeamName[index], !pitcher);
  if (pitcher) return uiPlayerBase[index]->Apply(pitcher);
  // Before play the label names the club. After a draw, or without a card, it is a dash.
  UIUtil::SetLabel(label_TeamName[index], type == Type::beforePlay ? ShortName(teamID) : Text("-"));
}

void MatchTeamBoxItemUI::SetMatchResultBGColor(int index, Type type) {
  // At 3:5 the type is homewin, so index 1 gets kWin and index 0 kLoss. Unplayed and drawn games
  // give both sides the same neutral colour.
  bool hasWon = type == (index == kHome ? Type::homewin : Type::awaywin);
  UIUtil::SetColor(sprite_color[index], !HasWinner(type) ? CustomColor::Color_10
                                        : hasWon         ? ResultColor::kWin
                                                         : ResultColor::kLoss);
}
