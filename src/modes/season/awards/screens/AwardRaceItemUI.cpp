/*
 * Shows award races that are decided either by award points or by one statistic. The `Apply`
 * methods turn their players into `AwardRacer` entries, `SetPlayerListInfo` hands these out to the
 * rows of the layout, and each row shows or hides itself. The entry's `recordType` tells the row
 * whether there is a statistic to display.
 */
#include "modes/season/awards/screens/AwardRaceItemUI.h"

#include "app/text/TextUtility.h"
#include "cards/PlayerBase.h"
#include "cards/utility/ColorUtility.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/utility/StatUtility.h"
#include "cards/widgets/CardUI.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "engine/layout/Template.h"
#include "modes/season/SeasonUtility.h"
#include "ui/screens/UIUtil.h"

COMPONENT(AwardRankInfoItemUI)
TEMPLATE("Season/Awards/TickerRace", AwardRaceItemUI)
TEMPLATE("Season/Awards/GoldenGloveRace", SeasonGoldenGloveRankItemUI)
TEMPLATE("Season/Awards/RecordRace", SeasonAwardRankItemUI)

using namespace Manage::Utility;

void AwardRankInfoItemUI::Describe(Fields& f) {
  FIELDS(uiPlayerBase, uiPlayerRec, sprite_Check, sprite_Rank, label_Rank, label_point);
}

void AwardRankInfoItemUI::Apply(const AwardRacer& racer) {
  Ptr<PlayerBase> card = Season::Utility::GetPlayerBase(racer.record.get());
  // Set both ways, so that a row hidden earlier comes back once it has a card.
  SetActive(static_cast<bool>(card));
  if (!card) return;
  uiPlayerBase->Apply(card);
  UIUtil::SetLabel(label_Rank, std::to_string(racer.rank));
  UIUtil::SetLabel(label_point, GetMoneyText(racer.point));
  UIUtil::SetColor(sprite_Rank, GetColorByRankBG(racer.rank));
  UIUtil::SetActive(sprite_Check, racer.isUserTeam);
  // Races for award points end here, as do layouts without a field for the statistic.
  if (!uiPlayerRec || racer.recordType == UnitEnum::PlayerRecord::None) return;
  uiPlayerRec->SetType(0, racer.recordType);
  uiPlayerRec->Apply(racer.record);
}

void AwardRaceItemUI::Describe(Fields& f) {
  FIELDS(label_Title, go_RankingListGroup, go_RankingEmptyGroup, uiRankPlayer, topCard);
}

void AwardRaceItemUI::Apply(const std::string& title, const Season::PlayerPoints& players) {
  std::vector<AwardRacer> racers;
  // The place is simply the position in the list: two players with 50 points each get places 1 and
  // 2.
  for (const auto& player : players)
    racers.push_back({player->record, Count(racers) + 1, player->point, player->userTeam});
  SetPlayerListInfo(title, racers);
}

void AwardRaceItemUI::SetPlayerListInfo(const std::string& title, const std::vector<AwardRacer>& racers) {
  UIUtil::SetLabel(label_Title, title);
  go_RankingListGroup->SetActive(!racers.empty());
  go_RankingEmptyGroup->SetActive(racers.empty());
  // Goes by the rows and not by the racers. With 5 rows and 3 racers, the last two rows get an
  // empty racer; with 3 rows and 5 racers, the last two racers are left out.
  for (int index = 0; const auto& row : uiRankPlayer) row->Apply(AtOrEmpty(racers, index++));
  // `topCard` is optional in the layout, and `front` below needs at least one racer.
  if (!topCard || racers.empty()) return;
  if (Ptr<PlayerBase> leader = Season::Utility::GetPlayerBase(racers.front().record.get())) topCard->Apply(leader);
}

// This `Apply` hides the one of the base class, which therefore has to be called by its full name.
void SeasonGoldenGloveRankItemUI::Apply(const Season::PlayerPoints& players, PlayerPosition pos) {
  AwardRaceItemUI::Apply(GetPositionNameENG(pos), players);
}

void SeasonAwardRankItemUI::Describe(Fields& f) {
  // The override replaces the base version, so without this call the title, groups and rows would
  // not be described.
  AwardRaceItemUI::Describe(f);
  FIELD(label_TopRank);
  METHOD(OnClickValueListItem);
}

void SeasonAwardRankItemUI::Apply(UnitEnum::PlayerRecord recordType, const Season::Rankers& rankers) {
  constexpr StringId kPlace{900414}, kLeaders{911108};
  std::vector<AwardRacer> racers;
  // The places come from the leader board, so equal players show the same number here. Points play
  // no part and stay 0.
  for (const auto& ranker : rankers)
    racers.push_back({ranker.record, ranker.ranking, 0, ranker.isUserTeam, recordType});
  // Kept for a later click, which hands it to `onClickPlayerDetail`; 0 if nobody is ranked.
  playerID = rankers.empty() ? 0 : rankers.front().record->playerUID();
  UIUtil::SetLabel(label_TopRank, GetStringFormat(kPlace, 1));
  SetPlayerListInfo(GetStringFormat(kLeaders, GetRecordName(recordType)), racers);
}
