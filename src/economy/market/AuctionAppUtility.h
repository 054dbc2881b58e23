#pragma once

/// What other scenes use of the market.
namespace Auction::App::Utility {

bool IsFavorite(int playerID);
// Both add a player to the user's favourites or remove him, and tell the user, even if there is no room for another
// one.
/// The message names the player.
void SetFavorite(int playerID, bool isFavorite);
/// Changes what the player is; true if he is a favourite now.
bool ApplyFavoritePlayer(int playerID);
/// Opens the market with the offers for that player.
void OnAuctonMove(int playerID);

}  // namespace Auction::App::Utility
