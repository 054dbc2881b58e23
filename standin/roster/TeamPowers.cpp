/*
 * Keeps the strengths as they arrive, roster by roster, pitchers before batters, without an
 * answer.
 */
#include "standin/roster/TeamPowers.h"

#include "standin/Answer.h"
#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(TeamPowers)

ANSWER(PROTOCOL_TYPE::N_TEAM_POWER_UPDATE) {
  for (StandIn::TeamPowers::Power& power : session.user().Of<StandIn::TeamPowers>().rosters)
    in.Into(power.pitchers, power.batters);
}
