#pragma once

// Questions about the user's rosters, which the market and the lobbies of several modes ask.
namespace Lobby {

void AskToChangeRoster(Callback<> onYes);
/// Asks whether to change the lineup of that roster. After a yes, calls `onYes` and opens the roster's editor.
void AskToChangeLineup(int roster, Callback<> onYes = {});
void GoToRosterEditor(int roster);

}  // namespace Lobby
