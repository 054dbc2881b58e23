#pragma once

/// The market as other scenes use it.
namespace Auction::App::Utility {

bool IsFavorite(int playerID);
// Both add the player to the favourites or take him out, and say so. Without room for one more the user hears of that.
/// With his name.
void SetFavorite(int playerID, bool isFavorite);
/// True when he is one now.
bool ApplyFavoritePlayer(int playerID);
/// Opens the market on the offers of one player.
void OnAuctonMove(int playerID);

}  // namespace Auction::App::Utility
