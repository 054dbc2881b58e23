#pragma once

/// What other scenes need from the market.
namespace Auction::App::Utility {

bool IsFavorite(int playerID);
// These two add a player to the user's favourites or remove him, and show a message with the outcome.
/// Names the player in the message.
void SetFavorite(int playerID, bool isFavorite);
/// Adds the player if he isn't a favourite, otherwise removes him; true if he is a favourite now.
bool ApplyFavoritePlayer(int playerID);
/// Called when the user's favourites have changed.
inline Callback<> onFavoritesChanged;
/// Opens the market with the offers for that player.
void OnAuctonMove(int playerID);

}  // namespace Auction::App::Utility
