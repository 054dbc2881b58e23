/*
 * Puts the stars of one side on the page, each at his position. The items bring their positions
 * with them; the roster finds the star for each item, then fetches his card from the match's team
 * by `matchID`. The match must therefore already hold a team with the same id as the side.
 */
#include "modes/season/allstar/SeasonAllStarTeamRosterUI.h"

#include "app/frame/Assert.h"
#include "cards/PlayerBase.h"
#include "cards/utility/PlayerUtility.h"
#include "cards/widgets/CardUI.h"
#include "engine/layout/Template.h"
#include "engine/scene/FieldList.h"
#include "match/core/TeamManager.h"
#include "modes/season/allstar/AllStarTeam.h"
#include "ui/screens/UIUtil.h"

TEMPLATE("Season/AllStar/Player", SeasonAllStarPlayerItemUI)
COMPONENT(SeasonAllStarTeamRosterUI)

void SeasonAllStarPlayerItemUI::Describe(Fields& f) { FIELDS(position, goMyMark, playerCard, label_PosName); }

void SeasonAllStarPlayerItemUI::Apply(const Ptr<PlayerBase>& player, bool isUsers) {
  using namespace Manage::Utility;
  // A missing player hides the item, and a later call with a player shows it again.
  SetActive(static_cast<bool>(player));
  if (!player) return LogMistake();
  goMyMark->SetActive(isUsers);
  // Once the card holds a player, turning between the sides only applies the new one and skips
  // `Init`.
  if (!playerCard->playerBase) playerCard->Init();
  playerCard->Apply(player);
  UIUtil::SetLabel(label_PosName, IsPitcherPosition(position) ? GetAllStarPositionPitcherName(player->pitcherIndex)
                                                              : GetPositionNameENG(position));
}

void SeasonAllStarTeamRosterUI::Describe(Fields& f) { FIELD(uiPlayers); }

bool SeasonAllStarTeamRosterUI::Apply(const Season::AllStarTeam& asTeam, const Match::TeamManager& teamMgr) {
  Ptr<Match::TeamInfo> team = teamMgr.GetTeam(asTeam.teamID);
  if (!team) return false;
  for (const Ref<SeasonAllStarPlayerItemUI>& item : uiPlayers) {
    // A pitcher's item takes the pitcher in slot 0, whichever pitching position he has; other
    // items need an exact match of position.
    const auto* star = FindIf(asTeam.players, [&](const Season::AllStarPlayer& it) {
      return IsPitcherPosition(item->position) ? IsPitcherPosition(it.position) && it.lineup == 0
                                               : it.position == item->position;
    });
    if (star) item->Apply(team->FindPlayer(star->matchID()), star->uniqueID > 0);
  }
  return true;
}
