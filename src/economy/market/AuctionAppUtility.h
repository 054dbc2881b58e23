#pragma once

/// The market as other scenes use it.
namespace Auction::App::Utility {

bool IsFavorite(int playerID);
/// Adds the player to the favourites or takes him out, and tells the server and the user; true when he is one now.
bool ApplyFavoritePlayer(int playerID);
/// Opens the market on the offers of one player.
void OnAuctonMove(int playerID);

}  // namespace Auction::App::Utility
