#pragma once

/// What the cards of the user's rosters are worth; a missing roster has 0.
namespace Manage::Utility {

// Despite its name, `GetLineupTotalOverall` returns the average overall of the players.
float GetLineupTotalOverall(int rosterNo, bool bPitcher);
int GetLineupTotalOverall(int rosterNo);
int64_t GetRosterPrice(int roster);

}  // namespace Manage::Utility
