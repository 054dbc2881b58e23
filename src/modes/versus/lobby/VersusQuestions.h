#pragma once

// What the lobbies of all matches against other users ask before they act.
namespace Versus {

void AskToChangeRoster(Callback<> onYes);
/// A yes leads to that roster's editor, after `onYes`.
void AskToChangeLineup(int roster, Callback<> onYes = {});
/// For a user without a ticket.
void OfferTicketShop();

}  // namespace Versus
