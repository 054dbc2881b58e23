/*
 * Draws the standings of a division as a scroll list, with a row for each club in the order of
 * teamRanks. SeasonTeamRankUI finds the table, sets the title and rebuilds the list from empty, so
 * no row is carried over from another division. Each row then formats the figures of its club and
 * takes its colours from whether the club is the user's.
 */
#include "modes/season/progress/SeasonTeamRankUI.h"

#include "app/frame/Config.h"
#include "cards/utility/ColorUtility.h"
#include "cards/widgets/TeamMarks.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "engine/ui/Sprite.h"
#include "league/TeamUtility.h"
#include "modes/season/SeasonManager.h"
#include "modes/season/SeasonUtility.h"
#include "modes/season/widgets/SeasonCaptions.h"
#include "ui/lists/ScrollViewUI.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"
#include "user/UserBase.h"

COMPONENT(SeasonTeamRankListItem)
COMPONENT(SeasonTeamRankUI)

using namespace Manage::Utility;

void SeasonTeamRankListItem::Describe(Fields& f) {
  FIELDS(label_rank, label_teamname, label_win, label_lose, label_draw, label_winrate, label_gameback, sprite_teamlogo,
         sprite_rank, sprite_psmark, sprite_bgColor, nameLength);
}

void SeasonTeamRankListItem::Apply(const Season::TeamRankInfo& team, bool isLastIn) {
  // Decides both the background and the ink of the row, so the two change together.
  bool isUsers = team.teamID == UserBase::Inst().TeamID();
  UIUtil::SetColor(sprite_rank, GetColorByRankBG(team.ranking));
  UIUtil::SetColor(sprite_bgColor, isUsers ? CustomColor::Color_20 : CustomColor::Color_09);
  Unit::TeamMarks::SetSymbol(sprite_teamlogo, team.teamID, UnitEnum::TeamSymbol::Symbol_64, false);
  UIUtil::SetLabel(label_rank, std::to_string(team.ranking));
  UIUtil::SetActive(sprite_psmark, isLastIn);

  UIColor ink = isUsers ? CustomColor::Color_07 : CustomColor::Color_04;
  UIUtil::SetLabel(label_teamname, GetTeamNameFromID(team.teamID, UnitEnum::Language::Korean, nameLength), ink);
  UIUtil::SetLabel(label_win, std::to_string(team.winCount), ink);
  UIUtil::SetLabel(label_lose, std::to_string(team.loseCount), ink);
  UIUtil::SetLabel(label_draw, std::to_string(team.drawCount), ink);
  // The pattern drops a leading zero: 0.625 reads .625, while a perfect record reads 1.000.
  UIUtil::SetLabel(label_winrate, Format("{0:#.000}", team.winRate), ink);
  UIUtil::SetLabel(label_gameback, Format("{0:f1}", team.gameBehind), ink);
}

void SeasonTeamRankUI::Describe(Fields& f) {
  FIELDS(uiScrollView, label_LeagueName, texture_LeagueEmblem, sprite_LeagueCover, goPostSeasonInfo);
}

void SeasonTeamRankUI::Apply(int league, int division) {
  auto table = SeasonManager::Inst().teamRanking.GetRanking(league, division);
  // Leaves before the title changes, so that the title and the rows keep describing the same
  // division.
  if (!table) return;
  SetTitleInfo(league, division);
  int postSeasonPlaces = Season::Utility::GetPostSeasonPlaces();
  UIUtil::SetActive(goPostSeasonInfo, postSeasonPlaces > 0);
  uiScrollView->RemoveAll();
  for (const auto& team : table->teamRanks) {
    Ref<SeasonTeamRankListItem> row = uiScrollView->AddItem<SeasonTeamRankListItem>();
    // The count already includes the new row, so it is a place counted from 1: with five places
    // the fifth row gets the mark. It goes by position, not by ranking, so clubs that share a rank
    // still get a single mark. With 0 places no row matches.
    row->Apply(*team, uiScrollView->Count() == postSeasonPlaces);
    // The name holds the ranking in two digits and the index from 0, as in Ranking_03_2.
    row->object().name = Format("Ranking_{0:D2}_{1}", team->ranking, uiScrollView->Count() - 1);
  }
  uiScrollView->Reposition();
  uiScrollView->ResetPosition();
}

void SeasonTeamRankUI::SetTitleInfo(int league, int division) {
  constexpr StringId kStandings{911122};
  // Without isQSL a fixed caption is enough; the emblem and the cover are left untouched.
  if (!Config::isQSL()) {
    UIUtil::SetLabel(label_LeagueName, kStandings);
    return;
  }
  UIUtil::SetLabel(label_LeagueName,
                   Format("{0} {1}", Season::Captions::LeagueName(league), GetDivisionString(division)));
  UIUtil::SetTexture(texture_LeagueEmblem, Season::Captions::LeagueEmblem(league));
  UIUtil::SetColor(sprite_LeagueCover, league == 1 ? CustomColor::Color_14 : CustomColor::Color_19);
  UIUtil::SetAlpha(sprite_LeagueCover, 0.5f);
}
