#include "standin/Answer.h"
#include "standin/season/Seasons.h"
#include "team/create/TeamCreateListTBL.h"
#include "user/items/ItemTypes.h"

using namespace StandIn;

// Lets the user change to another club. They keep their cards, but the season ends, because it was played as the former
// club.
ANSWER(PROTOCOL_TYPE::R_TEAM_CHANGE) {
  User& user = session.user();
  uint8_t teamNo;
  int itemUID;
  in.Into(teamNo, itemUID);
  if (teamNo == user.teamNo || !TeamCreateListTBL::GetData(teamNo)) return session.Reply(kRefused);
  if (!user.Spend(itemUID, ITEM_EFFECT_CATEGORY::TeamChange, 1)) return session.Reply(kRefused);
  user.teamNo = teamNo;
  user.Of<Seasons>().current = {};
  session.Reply(kOK, teamNo, itemUID, user.items.contains(itemUID) ? user.items[itemUID].count : 0);
}
