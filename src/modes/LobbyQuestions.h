#pragma once

// Questions that the lobbies of several modes ask.
namespace Lobby {

void AskToChangeRoster(Callback<> onYes);
/// After a yes, calls `onYes` and opens that roster's editor.
void AskToChangeLineup(int roster, Callback<> onYes = {});
void GoToRosterEditor(int roster);
/// Tells the user that they have no ticket, and offers the shop.
void OfferVersusTickets();

}  // namespace Lobby
