#include "match/presentation/playbyplay/MatchSituationInfoUI.h"

#include "cards/PlayerFactory.h"
#include "cards/tables/TeamListTBL.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "crafting/myplayer/MyPlayerBase.h"
#include "match/core/GameSituation.h"
#include "match/presentation/SituationText.h"
#include "ui/look/CustomColor.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Match/MatchSituationInfoUI", MatchSituationInfoUI)

namespace {

UIColor GetColorFromSituationType(Match::GameSituationType res, int runsBattedIn) {
  using enum Match::GameSituationType;
  constexpr UIColor kOnBase{6, 17, 131}, kOut{86, 0, 0}, kRuns{122, 93, 0}, kSteal{57, 92, 0}, kChange{60, 60, 60};
  if (res == HR || res == SF || (res <= SAC && runsBattedIn > 0)) return kRuns;
  if (res <= HBP || res == E) return kOnBase;
  if (res == SB) return kSteal;
  if (res <= TP) return kOut;
  return res <= CHANGE_OUT ? kChange : CustomColor::Color_06;
}

/// A card of its own, for the player may belong to somebody else, or have changed since.
Ptr<PlayerBase> BuildCard(const Match::GameSituationInfo& info) {
  if (!info.isMyPlayer) return PlayerFactory::BuildNewCard(info.playerID, info.enchant, info.rank);
  const TeamListData* team = TeamListTBL::GetDataFromTeamNO(info.teamID);
  Ptr<MyPlayerBase> created = PlayerFactory::BuildNewCard_MyPlayer(info.uniqueID, info.enchant, info.rank);
  if (!team || !created) return {};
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
