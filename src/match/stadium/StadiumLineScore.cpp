/*
 * Writes the scoreboard's three rows: a heading and one for each club. Refresh picks the window of
 * innings and passes it to ShowSide, so that all rows show the same columns; both build a list of
 * texts, and Fill turns it into cells.
 */
#include "match/stadium/StadiumLineScore.h"

#include "cards/rosters/TeamInfo.h"
#include "engine/ui/Label.h"
#include "league/tables/TeamGroupTBL.h"
#include "match/core/GameManager.h"
#include "match/core/GameScore.h"
#include "match/core/Instance.h"
#include "match/core/Team.h"

COMPONENT(StadiumLineScore)

using namespace Match;

namespace {

constexpr Color kMuted = Color::Bytes(157, 176, 211), kGold = Color::Bytes(255, 197, 61);
/// In widths of a number's cell.
constexpr float kNameWidth = 2;

}  // namespace

void StadiumLineScore::Describe(Fields& f) { FIELD(heading), FIELD(away), FIELD(home), FIELD(cell); }

void StadiumLineScore::Refresh() {
  // With nine regulation innings, the ninth gives 1 and the eleventh gives 3, so that the board
  // then shows 3 to 11.
  int firstInning = std::max(Instance::gameMgr->gameInfo.inning() - kRegulationInnings, 0) + 1;
  std::vector<std::string> texts{""};
  for (int i = 0; i < kRegulationInnings; ++i) texts.push_back(std::to_string(firstInning + i));
  texts.insert(texts.end(), {"R", "H", "E"});
  Fill(*heading, texts, kMuted, kMuted);
  ShowSide(*away, Match::FieldType::Away, firstInning);
  ShowSide(*home, Match::FieldType::Home, firstInning);
}

void StadiumLineScore::ShowSide(Object& row, Match::FieldType side, int firstInning) const {
  const GameScore& score = *Instance::gameMgr->gameInfo.gameScore;
  bool isHome = side == Match::FieldType::Home;
  const TeamGroupData* club = TeamGroupTBL::GetData(Instance::gameMgr->GetTeam(side).teamInfo->teamNo);
  std::vector<std::string> texts{club ? club->teamIcon64 : ""};
  for (int i = 0; i < kRegulationInnings; ++i) {
    const auto* inning = (isHome ? score.homeInningScore : score.awayInningScore).FindScoreInfo(firstInning + i);
    // An inning without an entry stays blank, which tells it from one without runs.
    texts.push_back(inning ? std::to_string(inning->score) : "");
  }
  const BaseRecord& record = isHome ? score.homeRecord : score.awayRecord;
  // The order must match R, H, E in the heading.
  for (int total : {isHome ? score.homeScore : score.awayScore, record.hits, record.errors}) {
    texts.push_back(std::to_string(total));
  }
  Fill(row, texts, kGold, Color::White());
}

void StadiumLineScore::Fill(Object& row, const std::vector<std::string>& texts, const Color& inningColor,
                            const Color& totalColor) const {
  for (int i = 0; i < Count(texts); ++i) {
    // Cells are created when the row lacks them and used again later, so that refreshing doesn't
    // lengthen the row.
    Ref<Label> label = i < row.childCount() ? row.Child(i)->Get<Label>() : Instantiate(cell, row);
    label->object().SetActive(true);
    label->object().box.share = i == 0 ? kNameWidth : 1;
    // Places 1 to 9 are innings; the name at 0 and the totals from 10 on take totalColor.
    label->color = i >= 1 && i <= kRegulationInnings ? inningColor : totalColor;
    label->SetText(texts[i]);
  }
}
