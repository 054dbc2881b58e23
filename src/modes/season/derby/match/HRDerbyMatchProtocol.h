#pragma once

/// Tells the server of the derby's running at-bat.
namespace HRDerbyMatchProtocol {

void BindKeeper();

}  // namespace HRDerbyMatchProtocol
