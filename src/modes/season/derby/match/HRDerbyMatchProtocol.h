#pragma once

class PacketRead;

/// Tells the server of the derby's running at-bat.
namespace HRDerbyMatchProtocol {

void BindKeeper();
// A refusal leads back to the season's home, which asks anew how the derby stands.
void OnRecv_A_SEASON_HRDERBY_MATCHSTART(PacketRead& in);
void OnRecv_A_SEASON_HRDERBY_MATCHEND(PacketRead& in);

}  // namespace HRDerbyMatchProtocol
