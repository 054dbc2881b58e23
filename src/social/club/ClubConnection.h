#pragma once

/// The user's connection to the server of his club.
namespace Club {

/// Connects to the server that `A_CLUB_CONNECT` has named, and registers there. When either fails the scene hears it,
/// as it hears of a server that is lost.
void EnterServer();

}  // namespace Club
