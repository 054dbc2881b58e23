#pragma once

namespace Match {
class TeamInfo;
}
namespace Season {
class Team;
}
namespace Versus {
struct MatchTeam;
}

namespace Unit {

class TeamInfoUI;

// These fill the widget of a team with any kind of team that the modes have.
void ShowTeam(TeamInfoUI& widget, const Match::TeamInfo& team);
void ShowTeam(TeamInfoUI& widget, const Season::Team& team);
void ShowTeam(TeamInfoUI& widget, const Versus::MatchTeam& team);

}  // namespace Unit
