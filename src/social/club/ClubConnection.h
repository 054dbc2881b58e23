#pragma once

/// The user's connection to the server of their club.
namespace Club {

/// Connects to the server that `A_CLUB_CONNECT` has named, and registers the user there. If either fails, the scene's
/// `OnClubServerLost` is called, as for a lost connection.
void EnterServer();

}  // namespace Club
