#pragma once

/// The market as other scenes use it.
namespace Auction::App::Utility {

bool IsFavorite(int playerID);
/// Tells the server too. Without room for one more, the user hears of it, and nothing changes: false.
bool SetFavorite(int playerID, bool isFavorite);
/// Adds the player to the favourites or takes him out, and says so; true when he is one now.
bool ApplyFavoritePlayer(int playerID);
/// Opens the market on the offers of one player.
void OnAuctonMove(int playerID);

}  // namespace Auction::App::Utility
