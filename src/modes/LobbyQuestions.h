#pragma once

// Questions that the lobbies of several modes ask.
namespace Lobby {

void AskToChangeRoster(Callback<> onYes);
/// Asks whether to change the lineup of that roster. After a yes, calls `onYes` and opens the roster's editor.
void AskToChangeLineup(int roster, Callback<> onYes = {});
void GoToRosterEditor(int roster);
/// Tells the user that they have no ticket, and offers the shop.
void OfferVersusTickets();

}  // namespace Lobby
