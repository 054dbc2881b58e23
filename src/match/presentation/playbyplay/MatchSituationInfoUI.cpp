#include "match/presentation/playbyplay/MatchSituationInfoUI.h"

#include "cards/PlayerFactory.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "league/tables/TeamListTBL.h"
#include "match/core/GameSituation.h"
#include "match/presentation/SituationText.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchSituationInfoUI", MatchSituationInfoUI)

namespace {

namespace SituationColor {
constexpr UIColor Main_Blue{6, 17, 131}, Main_Red{86, 0, 0}, Main_Yellow{122, 93, 0}, Main_Green{57, 92, 0},
    Main_Gray{60, 60, 60};
}

UIColor GetColorFromSituationType(Match::GameSituationType res, int runsBattedIn) {
  using enum Match::GameSituationType;
  using namespace SituationColor;
  if (res == HR || res == SF || (res <= SAC && runsBattedIn > 0)) return Main_Yellow;
  if (res <= HBP || res == E) return Main_Blue;
  if (res == SB) return Main_Green;
  if (res <= TP) return Main_Red;
  return res <= CHANGE_OUT ? Main_Gray : CustomColor::Color_06;
}

/// Builds a new card, because the player may belong to somebody else, or have changed since the play.
Ptr<PlayerBase> BuildCard(const Match::GameSituationInfo& info) {
  if (!info.isMyPlayer) return PlayerFactory::BuildNewCard(info.playerID, info.enchant, info.rank);
  const TeamListData* team = TeamListTBL::GetDataFromTeamNO(info.teamID);
  if (!team) return {};
  Ptr<MyPlayerBase> created = PlayerFactory::BuildNewCard_MyPlayer(info.uniqueID, info.enchant, info.rank);
  created->SetPlayerName(info.playerName);
  created->playerData().teamID = team->teamID;
  created->playerData().teamNo = team->teamNo;
  created->playerData().mainPosition = info.position;
  created->playerBase->playStyle = info.playerStyle;
  return created->playerBase;
}

}  // namespace

void MatchSituationInfoUI::Describe(Fields& f) { FIELDS(uiPlayerBase, sprite_Color, label_Result); }

void MatchSituationInfoUI::Apply(const Match::GameSituationInfo& info) {
  SetSituation(info.situation, info.extraValue);
  Ptr<PlayerBase> card = BuildCard(info);
  if (!card) return;
  uiPlayerBase->Apply(card);
  uiPlayerBase->SetPlayerSlotIndex(info.index, false);
  uiPlayerBase->SetPlayerOverall(info.overall, info.isAwakening, card->isVaildStatTransfers);
}

void MatchSituationInfoUI::SetSituation(Match::GameSituationType res, int extraValue) {
  UIUtil::SetLabel(label_Result, Unit::Utility::GetResultFromSituationType(res, extraValue));
  UIUtil::SetColor(sprite_Color, GetColorFromSituationType(res, extraValue));
}
