#pragma once

// What the lobbies of the modes ask before they act.
namespace Lobby {

void AskToChangeRoster(Callback<> onYes);
/// A yes leads to that roster's editor, after `onYes`.
void AskToChangeLineup(int roster, Callback<> onYes = {});
void GoToRosterEditor(int roster);
/// For a user without one.
void OfferVersusTickets();

}  // namespace Lobby
